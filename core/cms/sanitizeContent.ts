import { sanitizeMarkup } from "@core/markup/sanitizeMarkup";

/** Rich text, whose job is to run the scripts that the editors put into it. */
const RUNS_SCRIPTS = "RESTCmsWysiwygComponentDTO";

/**
 * Sanitises every text of an answer of the content management, where it arrives, so that what is drawn later
 * only needs its links rewritten. The content of rich text stays as it is.
 */
export function sanitizeContent<Content>(content: Content): Content {
  return sanitizeValue(content) as Content;
}

function sanitizeValue(value: unknown): unknown {
  if (typeof value === "string") return sanitizeMarkup(value);
  if (Array.isArray(value)) return value.map(sanitizeValue);
  if (typeof value !== "object" || value === null) return value;

  const keepsContent = "className" in value && value.className === RUNS_SCRIPTS;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      keepsContent && name === "content" ? field : sanitizeValue(field),
    ]),
  );
}
