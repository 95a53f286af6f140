import { isOpenable } from "@core/urls/openWindow";
import createPurifier, { type DOMPurify } from "dompurify";
import { CLICK_ON_ENTER } from "./extractLinkInformation";

let purifier: DOMPurify | undefined;

/**
 * Takes all that could run as a script out of outside markup. Done once, where the markup arrives and before
 * its links are rewritten. Attributes come back in double quotes.
 */
export function sanitizeMarkup(markup: string): string {
  const hasTags = /<[a-z/!?]/i.test(markup);
  if (!hasTags) return markup;
  return import.meta.env.SSR ? sanitizeOnce(markup) : sanitize(markup);
}

function sanitize(markup: string): string {
  purifier ??= preparePurifier();
  return purifier.sanitize(markup);
}

/** A server meets the same texts on every page that it draws. */
function sanitizeOnce(markup: string): string {
  const sanitized = known.get(markup) ?? sanitize(markup);
  if (known.size >= 10_000) known.clear();
  known.set(markup, sanitized);
  return sanitized;
}

const known = new Map<string, string>();

/** The server has no document of its own; the browser's build drops the import. */
const serverDocument = import.meta.env.SSR ? await import("jsdom") : undefined;

function preparePurifier(): DOMPurify {
  const created = createPurifier(serverDocument ? new serverDocument.JSDOM("").window : window);
  created.setConfig({ ADD_ATTR: ["target"] });
  created.addHook("uponSanitizeAttribute", (_element, attribute) => {
    const { attrName, attrValue } = attribute;
    if (attrName === "href") attribute.forceKeepAttr = isOpenable(attrValue);
    if (attrName === "onclick") attribute.forceKeepAttr = linkClick.test(attrValue);
    if (attrName === "onkeydown") attribute.forceKeepAttr = attrValue === CLICK_ON_ENTER;
  });
  return created;
}

/** The calls that a rewritten link makes, with nothing but an address in them. */
const linkClick =
  /^vokCore\.Utils\.UrlHelper\.(?:handleClick|openInNewWindow)\(event, '[^'"\\<>\r\n]*'(?:, (?:true|false)){0,2}\);?$/;
