import type { Locale } from "@core/locale/locale";

/** The name of a month, from 0 for January. */
export function getMonthName(locale: Locale, month: number): string | undefined {
  return locale.getMonthNames()[month];
}
