import type { Config } from "@core/configuration/configuration";
import { formatCalendarDate } from "@core/dates/formatCalendarDate";
import { parseDate } from "@core/dates/parseDate";
import { isMobileSetting } from "@core/locale/isMobileSetting";
import type { Locale } from "@core/locale/locale";
import { fillPlaceholders } from "@core/texts/fillPlaceholders";

export { isMobileSetting as isMobile, parseDate };

interface FormatContext {
  config: Config;
  locale: Locale;
}

/** Writes a date as the device's own calendar and clock show it. */
export function formatDate(
  { config, locale }: FormatContext,
  date: Date,
  pattern = config.get("dateFormat"),
): string {
  return formatCalendarDate(locale, date, pattern);
}

/** Writes the date that a text of the back end names; null without one. */
export function formatTimestamp(
  context: FormatContext,
  value?: string | null,
  pattern?: string,
  inputPattern = "YYYY-MM-DD",
): string | null {
  const date = value ? parseDate(value, inputPattern) : null;
  return date && formatDate(context, date, pattern);
}

/** Fills "{0}", "{1}" and so on from the list; a place without a value stays. */
export function formatString(text: string, values?: readonly unknown[] | null): string {
  return text && values ? fillPlaceholders(text, values, (placeholder) => placeholder) : text;
}

export function isInIframe(): boolean {
  return window.parent !== window;
}
