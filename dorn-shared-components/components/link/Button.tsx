/*
 * Draws a native button whose click follows `href` if there is one and runs `onClick` otherwise.
 * The address first goes through `writtenAddress` and then takes one of three ways: a new window,
 * the browser's own handling of a phone address, or the shop's history.
 */
import { useAppContext } from "@core/react/AppContext";
import { hasPhoneScheme } from "@core/urls/openWindow";
import { writtenAddress } from "@core/urls/writtenAddress";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { isAbsoluteUrl, openInNewWindow } from "@shared/utils/url";
import { type MouseEvent, memo } from "react";

interface ButtonProps {
  id?: string;
  /** Message code of the label. */
  code?: string;
  /** The label itself, as plain text; wins over `code`. */
  title?: string;
  className?: string;
  type?: "button" | "submit" | "reset";
  disabled?: boolean;
  /** Where a click leads; without it `onClick` runs. */
  href?: string;
  target?: "_self" | "_blank";
  onClick?: () => void;
  /**
   * Without it `trackingCode` is not drawn either.
   */
  trackingScope?: string;
  trackingCode?: string;
}

export const Button = memo(
  ClassNamePrefix(function Button({
    id,
    code = "",
    title,
    className,
    type,
    disabled,
    href,
    target = "_self",
    onClick,
    trackingScope,
    trackingCode,
  }: ButtonProps) {
    const { config, history } = useAppContext();

    function press(event: MouseEvent) {
      // Keeps a button in a form from submitting or resetting it by itself; what a press does
      // comes from `href` or `onClick`.
      event.preventDefault();
      // An empty `href` counts as none.
      if (!href) return onClick?.();
      const address = writtenAddress(href, config.get("baseHybrisImageUrl"));
      // Asked first, so that "_blank" sends even a path of the shop to a new window instead of the
      // history.
      if (target === "_blank" || isAbsoluteUrl(address)) openInNewWindow(address);
      else if (hasPhoneScheme(address)) window.location.assign(address);
      else history.push(address);
    }

    return (
      <button
        id={id}
        className={className}
        type={type}
        disabled={disabled}
        onClick={press}
        {...(trackingScope && { "data-tracking-scope": trackingScope, "data-tracking-code": trackingCode })}
      >
        {title || <Message code={code} />}
      </button>
    );
  }, "button"),
);
