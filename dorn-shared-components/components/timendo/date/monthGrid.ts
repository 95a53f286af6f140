import { atHour, daysOfMonth } from "@core/dates/calendarSteps";
import type { HourRange, TimeSlot } from "@core/timendo/types";
import { readStart, SUNDAY_INDEX } from "@shared/utils/dateTimeUtils";

export interface MonthGrid {
  /** Empty cells before the first day. */
  blanks: number;
  days: { day: Date; available: boolean }[];
}

/** The days of a month in weeks from Monday to Saturday. One is available when a slot starts within the hours. */
export function monthGrid(month: Date, slots: TimeSlot[], [from, to]: HourRange): MonthGrid {
  const starts = slots.flatMap(({ start }) => readStart(start) ?? []);
  const days = daysOfMonth(month).filter((day) => day.getDay() !== SUNDAY_INDEX);
  return {
    blanks: (days[0]?.getDay() ?? 1) - 1,
    days: days.map((day) => {
      const [earliest, latest] = [atHour(day, from), atHour(day, to)];
      return { day, available: starts.some((start) => start >= earliest && start <= latest) };
    }),
  };
}
