import type { Locale } from "@core/locale/locale";
import { deviceClock, writeDate } from "./datePattern";

/**
 * Writes a date as the device's own calendar shows it. Birthdays and other days that were picked or read with
 * `parseDate` keep their day this way, wherever the device is. Empty when it is no date.
 */
export function formatCalendarDate(locale: Locale, date: Date, pattern = "DD.MM.YYYY"): string {
  return Number.isNaN(date.getTime()) ? "" : writeDate(deviceClock(date), pattern, locale);
}
