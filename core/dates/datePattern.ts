import type { Locale } from "@core/locale/locale";
import { widenYear } from "./widenYear";

/** A date and time as a calendar and a clock show it. */
export interface WallClock {
  year: number;
  /** From 1 for January. */
  month: number;
  day: number;
  hours: number;
  minutes: number;
  seconds: number;
}

/** The date and time that the device's own calendar and clock show. */
export function deviceClock(date: Date): WallClock {
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hours: date.getHours(),
    minutes: date.getMinutes(),
    seconds: date.getSeconds(),
  };
}

/**
 * Writes a date in a pattern: D and DD for the day, M and MM for the month's number, MMM and MMMM for its name,
 * ddd and dddd for the weekday's, YY and YYYY for the year, HH, mm and ss for the time. All else stands for itself.
 */
export function writeDate(clock: WallClock, pattern: string, locale: Locale): string {
  const { year, month, day, hours, minutes, seconds } = clock;
  const weekday = new Date(Date.UTC(year, month - 1, day)).getUTCDay();
  const written: Record<string, () => string | undefined> = {
    D: () => String(day),
    DD: () => twoDigits(day),
    ddd: () => locale.getDayNamesShort()[weekday],
    dddd: () => locale.getDayNames()[weekday],
    M: () => String(month),
    MM: () => twoDigits(month),
    MMM: () => locale.getMonthNamesShort()[month - 1],
    MMMM: () => locale.getMonthNames()[month - 1],
    YY: () => twoDigits(year % 100),
    YYYY: () => String(year).padStart(4, "0"),
    HH: () => twoDigits(hours),
    mm: () => twoDigits(minutes),
    ss: () => twoDigits(seconds),
  };
  return widenYear(pattern).replace(
    /YYYY|YY|M{1,4}|DD?|d{3,4}|HH|mm|ss/g,
    (field) => written[field]?.() ?? field,
  );
}

const twoDigits = (value: number) => String(value).padStart(2, "0");
