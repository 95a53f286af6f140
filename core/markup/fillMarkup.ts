import { fillPlaceholders } from "@core/texts/fillPlaceholders";
import { escapeHtml } from "./escapeHtml";
import { rewriteLinks } from "./replaceATags";

/** Shown letter by letter, whatever it holds; `{ markup }` is for a value that is meant as markup. */
export type MarkupValue = string | number | null | undefined | { markup: string };

/** Fills "{0}", "{1}" and so on of a text that is shown as markup. A place without a value becomes empty. */
export function fillMarkup(
  text: string,
  values: readonly MarkupValue[],
  missing: (placeholder: string) => string = () => "",
): string {
  const filled = fillPlaceholders(text, values.map(markupOf), missing);
  return hasLinkToFill(text) ? rewriteLinks(filled) : filled;
}

/** An address that is filled in later can be rewritten only then. */
export const hasLinkToFill = (text: string) => /<a\s[^>]*\{[^>]*>/i.test(text);

function markupOf(value: MarkupValue): string {
  return typeof value === "object" && value ? value.markup : escapeHtml(String(value ?? ""));
}
