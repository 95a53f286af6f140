/*
 * Checks steps across the ends of months and years, with times in the device's own zone.
 */
import { expect, it } from "vitest";
import { addDays, daysOfMonth, getFirstDayOfMonth } from "./calendarSteps";

it.each([
  ["2030-12-31T23:59", 1, "2031-01-01T00:00"],
  ["2030-01-31T12:00", -1, "2029-12-01T00:00"],
  ["2030-01-31T12:00", 1, "2030-02-01T00:00"],
  ["2030-04-30T23:59", 0, "2030-04-01T00:00"],
])("from %s, %i months on, the month begins at %s", (date, offset, first) => {
  expect(getFirstDayOfMonth(new Date(date), offset)).toEqual(new Date(first));
});

it("steps over the end of a month, and knows leap years", () => {
  // 33 October rolls over to 2 November, and the time of day stays 09:30 even where the clocks
  // change in between.
  expect(addDays(new Date("2030-10-26T09:30"), 7)).toEqual(new Date("2030-11-02T09:30"));
  expect(daysOfMonth(new Date("2030-10-15T10:00")).at(-1)).toEqual(new Date("2030-10-31T00:00"));
  expect(daysOfMonth(new Date("2028-02-10T10:00"))).toHaveLength(29);
});
