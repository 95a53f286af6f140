/*
 * Checks which half hours `dayGrid` offers, which it marks as available or highlighted, and how
 * the day controls pass over Sunday. The cases vary one shared day, whose slots include two that
 * must not count: 10:15 lies off the half-hour grid, and 08T10:30 is on the next day.
 */
import { expect, it } from "vitest";
import { type Day, dayGrid, type GridEntry, getNextDate, getPreviousDate } from "./dayGrid";

const day: Day = {
  date: new Date(2030, 4, 7),
  appointmentDuration: 60,
  openingHour: 9,
  closingHour: 19,
  timeFrom: 9,
  timeTo: 19,
  availableTimeSlots: ["07T09:30", "07T10:00", "07T10:15", "07T11:00", "07T11:30", "08T10:30"].map(
    (time) => ({
      start: `2030-05-${time}:00+0000`,
    }),
  ),
};

const times = (entries: GridEntry[]) => entries.map(({ start }) => start.toTimeString().slice(0, 5));

// Closing is at 19:00: 90 minutes from 17:30 just fit, while 45 from 18:30 would end at 19:15. At
// 601 minutes not even 9:00 fits and the grid is empty.
it.each([
  [60, "18:00"],
  [90, "17:30"],
  [45, "18:00"],
  [600, "09:00"],
  [601, undefined],
])("the last appointment of %i minutes starts at %s", (appointmentDuration, last) => {
  expect(times(dayGrid({ ...day, appointmentDuration }, [9, 19])).at(-1)).toBe(last);
});

// Hours equal to the opening hours are no filter, so nothing is highlighted. From 10 to 12, 11:30
// drops out because it would end at 12:30.
it.each([
  [9, 19, []],
  [10, 12, ["10:00", "11:00"]],
])("offers the day's half hours, and from %i to %i highlights %j", (timeFrom, timeTo, highlighted) => {
  const grid = dayGrid({ ...day, timeFrom, timeTo }, [9, 12]);
  expect(grid).toHaveLength(6);
  expect(times(grid.filter((entry) => entry.available))).toEqual(["09:30", "10:00", "11:00", "11:30"]);
  expect(times(grid.filter((entry) => entry.highlighted))).toEqual(highlighted);
});

it("steps over Sunday", () => {
  const [saturday, monday] = [new Date(2030, 4, 4), new Date(2030, 4, 6)];
  expect([getNextDate(saturday), getPreviousDate(monday)]).toEqual([monday, saturday]);
  expect(getNextDate(monday)).toEqual(day.date);
});
