import { addDays, atHour } from "@core/dates/calendarSteps";
import type { HourRange, TimeSlot } from "@core/timendo/types";
import { addMinutes, MILLISECONDS_IN_MINUTE, readStart } from "@shared/utils/dateTimeUtils";
import type { Hours } from "../date/hours";

export interface Day extends Hours {
  date: Date;
  /** In minutes. */
  appointmentDuration: number;
  availableTimeSlots: TimeSlot[];
}

export interface GridEntry {
  start: Date;
  end: Date;
  available: boolean;
  /** Available, and within the hours that the customer has narrowed the day to. */
  highlighted: boolean;
}

const TIME_SLOT_STEP = 30 * MILLISECONDS_IN_MINUTE;
const MONDAY_INDEX = 1;
const SATURDAY_INDEX = 6;

/** Sundays are skipped. */
export const getPreviousDate = (date: Date) => addDays(date, date.getDay() === MONDAY_INDEX ? -2 : -1);
export const getNextDate = (date: Date) => addDays(date, date.getDay() === SATURDAY_INDEX ? 2 : 1);

/** Every half hour of a part of the day at which an appointment would end by closing time, free or not. */
export function dayGrid(day: Day, [firstHour, endHour]: HourRange): GridEntry[] {
  const { date, appointmentDuration, openingHour, closingHour, timeFrom, timeTo } = day;
  const offered = new Set(day.availableTimeSlots.map(({ start }) => readStart(start)?.getTime()));
  const isFiltered = timeFrom !== openingHour || timeTo !== closingHour;

  const count = ((endHour - firstHour) * 60 * MILLISECONDS_IN_MINUTE) / TIME_SLOT_STEP;
  return Array.from({ length: count }, (_, steps) => {
    const start = new Date(atHour(date, firstHour).getTime() + steps * TIME_SLOT_STEP);
    const end = addMinutes(start, appointmentDuration);
    const available = offered.has(start.getTime());
    const suits = start >= atHour(date, timeFrom) && end <= atHour(date, timeTo);
    return { start, end, available, highlighted: isFiltered && available && suits };
  }).filter(({ end }) => end <= atHour(date, closingHour));
}
