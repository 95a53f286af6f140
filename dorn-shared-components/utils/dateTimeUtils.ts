import { parseDate } from "@core/dates/parseDate";

export const SLOTS_API_DATE_FORMAT = "YYYY-MM-DD HH:mm:ss";
/** The "Z" is only a letter: the appointment service speaks in the time of the store's clock. */
export const APPOINTMENT_API_DATE_FORMAT = "YYYY-MM-DDTHH:mm:ssZ";

export const NR_DAYS_IN_WEEK = 7;
export const SUNDAY_INDEX = 0;
export const MILLISECONDS_IN_MINUTE = 60_000;

/** The start of a slot or an appointment; none where it can't be read. */
export function readStart(start?: string | Date | null): Date | undefined {
  return (typeof start === "string" ? parseDate(start, APPOINTMENT_API_DATE_FORMAT) : start) ?? undefined;
}

export function addMinutes(date: Date, minutes: number): Date {
  return new Date(date.getTime() + minutes * MILLISECONDS_IN_MINUTE);
}
