import type { Config } from "@core/configuration/configuration";
import { formatCalendarDate } from "@core/dates/formatCalendarDate";
import { parseDate } from "@core/dates/parseDate";
import type { Locale } from "@core/locale/locale";

/** A date of birth in the country's pattern, as a day of the device's calendar; nothing when it is none. */
export function readBirthday(config: Config, text = ""): Date | undefined {
  return parseDate(text, config.get("defaultDateFormat")) ?? undefined;
}

/** The value of a date field as the back end takes it: the same day in every time zone. */
export function writeBirthday(config: Config, locale: Locale, value: unknown): string | null {
  return value instanceof Date ? formatCalendarDate(locale, value, config.get("defaultDateFormat")) : null;
}
