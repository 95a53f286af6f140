/*
 * Steps through the device's own calendar. Each gives a new date. None counts in milliseconds, for a day is an
 * hour shorter or longer when the clocks change.
 */

/** Midnight of the first day of the month that lies `offset` months after the date's, or before it. */
export function getFirstDayOfMonth(date = new Date(), offset = 0): Date {
  return new Date(date.getFullYear(), date.getMonth() + offset, 1);
}

/** The same time of day, some days later or earlier. */
export function addDays(date: Date, days: number): Date {
  const moved = new Date(date);
  moved.setDate(date.getDate() + days);
  return moved;
}

/** A full hour of the date's day; 0 is its beginning. */
export function atHour(date: Date, hour: number): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), hour);
}

export function endOfDay(date: Date): Date {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), 23, 59, 59, 999);
}

/** Midnight of every day of the date's month. */
export function daysOfMonth(date: Date): Date[] {
  const first = getFirstDayOfMonth(date);
  const last = addDays(getFirstDayOfMonth(date, 1), -1);
  return Array.from({ length: last.getDate() }, (_, days) => addDays(first, days));
}
