import { createSanitizer } from "./sanitizeMarkup";

/** For what strangers have written about a product: line breaks and paragraphs, without any attribute. */
export const sanitizeRating = createSanitizer({
  config: { ALLOWED_TAGS: ["br", "p"], ALLOWED_ATTR: [], ALLOW_DATA_ATTR: false, ALLOW_ARIA_ATTR: false },
});
