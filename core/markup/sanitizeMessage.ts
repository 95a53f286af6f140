import { rewriteLinks } from "./replaceATags";
import { createSanitizer } from "./sanitizeMarkup";

const sanitize = createSanitizer({
  config: {
    ALLOWED_TAGS: ["br", "b", "i", "p", "span", "ul", "li", "a"],
    // What a link needs whose address has been rewritten.
    ALLOWED_ATTR: ["role", "tabindex"],
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
  },
  allowsAddress: (url) => /^https?:\/\//i.test(url),
});

/**
 * For push messages and for what the back end says of a request, which may repeat what somebody has typed: line
 * breaks, simple styles, lists, and web links that open beside the shop.
 */
export function sanitizeMessage(message: string): string {
  return rewriteLinks(sanitize(message));
}
