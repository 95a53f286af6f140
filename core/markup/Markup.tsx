import { useServerMarkup } from "@core/react/useServerMarkup";
import { type AllHTMLAttributes, createElement, type HTMLElementType, type Ref } from "react";
import { sanitizeMarkup } from "./sanitizeMarkup";

/** In the elements that are left out, a browser reads content by other rules than the sanitiser did. */
export type MarkupTagName = Exclude<
  HTMLElementType,
  "iframe" | "noscript" | "script" | "style" | "template" | "textarea" | "title"
>;

interface MarkupProps<Host> extends Omit<AllHTMLAttributes<Host>, "children" | "dangerouslySetInnerHTML"> {
  /** As it came, or with its links rewritten and its values filled in. */
  html: string | null | undefined;
  tagName?: MarkupTagName;
  /** A link is drawn around it. */
  isInLink?: boolean;
  ref?: Ref<Host>;
}

/**
 * An element that holds markup: the only way from a text to the page. Sanitising is the last step, so it does not
 * matter where the text came from, nor how it was cut and joined on its way.
 */
export function Markup<Host extends HTMLElement = HTMLElement>({
  html,
  tagName = "div",
  isInLink = false,
  ...attributes
}: MarkupProps<Host>) {
  const markup = sanitizeMarkup(String(html ?? ""));
  const mayBreakOut = (isInLink || TEXT_ELEMENT.test(tagName)) && BLOCK_OR_LINK.test(markup);
  return mayBreakOut ? (
    <Fenced {...{ tagName, attributes, markup }} />
  ) : (
    draw({ tagName, attributes, markup })
  );
}

interface Drawing {
  tagName: MarkupTagName;
  attributes: object;
  markup: string;
}

function draw({ tagName, attributes, markup }: Drawing) {
  return createElement(tagName, { ...attributes, dangerouslySetInnerHTML: { __html: markup } });
}

const TEXT_ELEMENT = /^(?:p|span|a|b|strong|button|label|h\d)$/;
const BLOCK_OR_LINK = /<(?:p|div|h\d|[uod]l|li|table|hr|blockquote|pre|section|figure|a|button)[\s>]/;

/**
 * A browser that reads a server's page ends a paragraph where a block begins in it, and a link where another
 * begins; the page could then not be taken over. Inside an `object` it does neither.
 */
function Fenced({ markup, ...host }: Drawing) {
  return draw({ ...host, markup: useServerMarkup() ? `<object role="none">${markup}</object>` : markup });
}
