import { getFirstDayOfMonth } from "@core/dates/calendarSteps";
import type { OfferMonth, TarifoPeriod } from "@core/tarifo/types";

/**
 * The months of the period that are not over yet, without the one in which it ends. They are shown by their names
 * alone, so there are never more than twelve.
 */
export function offerMonths({ start, end }: TarifoPeriod, today = new Date()): OfferMonth[] {
  const first = new Date(Math.max(new Date(start ?? 0).getTime(), today.getTime()));
  const limit = getFirstDayOfMonth(new Date(end ?? 0));
  return Array.from({ length: 12 }, (_, offset) => getFirstDayOfMonth(first, offset))
    .filter((day) => day < limit)
    .map((day) => ({ year: day.getFullYear(), month: day.getMonth() }));
}
