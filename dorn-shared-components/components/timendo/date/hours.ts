import type { HourRange } from "@core/timendo/types";
import { DEFAULT_OPENING_HOUR } from "@shared/utils/openingHours";

/** The hours in which appointments are offered, and those of them that suit the customer. */
export interface Hours {
  openingHour: number;
  closingHour: number;
  timeFrom: number;
  timeTo: number;
}

export const formatTime = (hour?: number) => (hour ? `${hour}:00` : "");

/** The full hour of a typed time. */
export function unformatTime(text: string): number {
  const hour = Number.parseInt(text.replace(/:\d\d/g, ""), 10);
  return Number.isNaN(hour) ? DEFAULT_OPENING_HOUR : hour;
}

/** The range with another beginning; it stays within the opening hours, and at least an hour long. */
export function correctTimeFrom(hour: number, { openingHour, timeTo }: Hours): HourRange {
  return [hour >= openingHour ? Math.min(hour, timeTo - 1) : openingHour, timeTo];
}

/** The same with another end. */
export function correctTimeTo(hour: number, { closingHour, timeFrom }: Hours): HourRange {
  return [timeFrom, hour <= closingHour ? Math.max(hour, timeFrom + 1) : closingHour];
}
