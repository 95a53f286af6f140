import { scrollToPartHere } from "@core/device/scrollToPart";
import { environment } from "@core/environment";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { Link as RouterLink } from "@core/router/Link";
import { hasPhoneScheme, isOpenable } from "@core/urls/openWindow";
import { writtenAddress } from "@core/urls/writtenAddress";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { isAbsoluteUrl, openInNewWindow } from "@shared/utils/url";
import { type MouseEvent, memo, type ReactNode } from "react";

interface LinkProps {
  /** A path of the shop or an outside address. */
  href: string;
  /** Message code of the label. */
  code?: string;
  /** The label itself, as markup; wins over `code`. */
  title?: string;
  /** Take the place of the label. */
  children?: ReactNode;
  className?: string;
  /** The label's text when not given. */
  trackingScope?: string;
  trackingCode?: string;
  /** Open paths without loading a page in the desktop shop too. */
  useRouterLink?: boolean;
  /** A path then stays closed. */
  disabled?: boolean;
  /** For screen readers, where the link shows no text. */
  ariaLabel?: string;
}

export const Link = memo(
  ClassNamePrefix(function Link({
    href,
    code,
    title,
    children,
    className,
    trackingScope,
    trackingCode,
    useRouterLink = false,
    disabled = false,
    ariaLabel,
  }: LinkProps) {
    const { config, locale } = useAppContext();
    const address = writtenAddress(href, config.get("baseHybrisImageUrl"));
    const label = title || !code ? <Markup tagName="span" html={title} /> : <Message code={code} />;
    const link = {
      className,
      "data-tracking-scope": trackingScope || title || (code ? locale.getMessage(code) : ""),
      "data-tracking-code": trackingCode,
      children: children ?? label,
    };

    if (isAbsoluteUrl(address)) {
      const openOutside = () => void openInNewWindow(address, true, true);
      return <a {...link} {...pressable(openOutside, ariaLabel)} role="link" />;
    }
    const isPath = isOpenable(address) && !hasPhoneScheme(address);
    if (isPath && (environment().isMobile || useRouterLink)) {
      const stayHere = (event: MouseEvent) => {
        if (disabled || scrollToPartHere(address, event.target)) event.preventDefault();
      };
      return (
        <RouterLink
          {...link}
          to={address}
          aria-label={ariaLabel}
          aria-disabled={disabled || undefined}
          onClick={stayHere}
        />
      );
    }
    return <a {...link} href={isOpenable(address) ? address : undefined} aria-label={ariaLabel} />;
  }),
);
