import { Markup, type MarkupTagName } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { type MouseEvent, memo } from "react";

interface ClickElementProps {
  tagName?: MarkupTagName;
  /** Message code of the content. */
  code?: string;
  /** The content itself, as markup; wins over `code`. */
  title?: string;
  className?: string;
  /** Path that a click opens; without it `onClick` runs. */
  href?: string;
  onClick?: () => void;
  trackingScope?: string;
  trackingCode?: string;
}

/** Any element whose text can be pressed like a button. */
export const ClickElement = memo(
  ClassNamePrefix(function ClickElement({
    tagName = "button",
    code = "",
    title,
    className,
    href,
    onClick,
    trackingScope,
    trackingCode,
  }: ClickElementProps) {
    const { history, locale } = useAppContext();

    function press(event: MouseEvent) {
      event.preventDefault();
      if (href) history.push(href);
      else onClick?.();
    }

    return (
      <Markup
        tagName={tagName}
        {...(tagName === "button" ? { onClick: press } : pressable(press))}
        className={className}
        data-tracking-scope={trackingScope}
        data-tracking-code={trackingCode}
        html={title || locale.getMessage(code)}
      />
    );
  }, "button"),
);
