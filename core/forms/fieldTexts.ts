import type { Locale } from "@core/locale/locale";
import { sanitizeMessage } from "@core/markup/sanitizeMessage";
import { type FieldState, shownError } from "./fieldState";

/** Keeps the error line as high as with an error. */
export const NO_ERROR = "\u00a0";

/** The error that a field shows as markup: the text of a message code, or what the back end said. */
export function getErrorText(
  locale: Locale,
  { error = null, touched = false }: Partial<Pick<FieldState, "error" | "touched">>,
): string | null {
  const shown = shownError({ error, touched });
  if (!shown) return null;
  return typeof shown === "string" ? locale.getMessage(shown) : sanitizeMessage(shown.value);
}

/** What an input shows for a field's value. */
export const textOf = (value: unknown): string =>
  value === undefined || value === null ? "" : String(value);
