import { openInNewWindow } from "@app/utils/urlutils";
import { scrollToPartHere } from "@core/device/scrollToPart";
import { useAppContext } from "@core/react/AppContext";
import { isOnInnerLink, Link } from "@core/router/Link";
import { getRelativePath, isAbsoluteUrl } from "@core/urls/address";
import { hasPhoneScheme } from "@core/urls/openWindow";
import { writtenAddress } from "@core/urls/writtenAddress";
import type { MouseEvent, MouseEventHandler, ReactNode } from "react";

interface LinkComponentProps {
  /** An address as the back end and its editors write it: "#!/c/sale", "c/sale", "//host/path", "tel:…". */
  href?: string;
  children?: ReactNode;
  /** Takes the place of the link's own handling of outside addresses. */
  onClick?: MouseEventHandler<HTMLAnchorElement>;
  className?: string;
  dataTrackingScope?: string;
  dataTrackingCode?: string;
  /** Outside addresses leave the phone app instead of opening above it. */
  systemBrowser?: boolean;
}

/** A link whose target comes from data. */
export function LinkComponent({
  href = "",
  children,
  onClick,
  className,
  dataTrackingScope,
  dataTrackingCode,
  systemBrowser = false,
}: LinkComponentProps) {
  const { config } = useAppContext();
  const address = writtenAddress(href, config.get("baseHybrisImageUrl"));
  // "/#name" is a part of the first page.
  const url = address.replace(/^(?:#+|\/#+(?=[!/]))!?\/?!?/, "");
  const link = {
    children,
    className,
    "data-tracking-scope": dataTrackingScope,
    "data-tracking-code": dataTrackingCode,
  };

  function openOutside(event: MouseEvent) {
    // Something inside the link has been pressed.
    if (event.defaultPrevented || isOnInnerLink(event)) return;
    event.preventDefault();
    openInNewWindow(url, systemBrowser, true);
  }

  /** Without an address there is nowhere to go, and "#name" can also mean a part of this page. */
  function stayHere(event: MouseEvent) {
    if (!address || scrollToPartHere(address, event.target)) event.preventDefault();
  }

  if (isAbsoluteUrl(url)) return <a {...link} href={url} onClick={onClick ?? openOutside} />;
  if (hasPhoneScheme(url)) return <a {...link} href={url} onClick={onClick} />;
  return <Link {...link} to={getRelativePath(url)} onClick={onClick ?? stayHere} />;
}
