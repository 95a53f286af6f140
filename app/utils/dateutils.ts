import { writeDate } from "@core/dates/datePattern";
import { viennaClock } from "@core/dates/viennaClock";
import type { Locale } from "@core/locale/locale";

/** The name of a month, from 0 for January. */
export function getMonthName(locale: Locale, month: number): string | undefined {
  return locale.getMonthNames()[month];
}

/** Writes a moment as a clock in Vienna shows it, wherever the device is; a birthday takes `formatCalendarDate`. */
export function formatDate(
  locale: Locale,
  date: Date | number | string | null | undefined,
  pattern = "DD.MM.YYYY",
): string {
  const moment = new Date(date ?? Number.NaN);
  return Number.isNaN(moment.getTime()) ? "" : writeDate(viennaClock(moment), pattern, locale);
}
