/*
 * Checks the calculations behind the date step without rendering: which days `monthGrid` lays out
 * and marks, and how typed hours are read and fitted into the chosen range.
 */
import type { HourRange } from "@core/timendo/types";
import { expect, it } from "vitest";
import { correctTimeFrom, correctTimeTo, unformatTime } from "./hours";
import { monthGrid } from "./monthGrid";

it.each([
  ["Monday", "2030-04-20", 0, 1, 26],
  ["Saturday", "2030-06-20", 5, 1, 25],
  ["Sunday", "2030-09-20", 0, 2, 25],
])("lays out a month that begins on a %s", (_, month, blanks, firstDay, count) => {
  // April 2030 has 30 days and four Sundays, which leaves 26. The dates lie late in the month, so
  // the machine's time zone cannot shift them into another one.
  const grid = monthGrid(new Date(month), [], [9, 19]);
  expect([grid.blanks, grid.days[0]?.day.getDate(), grid.days.length]).toEqual([blanks, firstDay, count]);
});

// The hour counts as written: 09:00 at +0900 lies within 9 to 19 although it is midnight in UTC.
// The upper end is included, but 19:00:01 is past it.
it.each<[string, HourRange, number[]]>([
  ["2030-05-07T19:00:00+0000", [9, 19], [7]],
  ["2030-05-07T09:00:00Z", [9, 19], [7]],
  ["2030-05-07T09:00:00+0900", [9, 19], [7]],
  ["2030-05-07T19:00:01Z", [9, 19], []],
  ["2030-05-07T11:30:00Z", [12, 14], []],
  ["2030-05-05T12:00:00Z", [9, 19], []],
  ["2030-06-07T12:00:00Z", [9, 19], []],
  ["soon", [9, 19], []],
])("a slot at %s within %j marks the days %j of May", (start, hours, marked) => {
  const { days } = monthGrid(new Date(2030, 4), [{ start }], hours);
  expect(days.filter(({ available }) => available).map(({ day }) => day.getDate())).toEqual(marked);
});

// Minutes are dropped, so 10:30 counts as 10. Typed at the end it would leave no time after the
// start at 10, so 11 comes out.
it.each([
  ["10:30", [10, 17], [10, 11]],
  [" 14 Uhr", [14, 17], [10, 14]],
  ["20", [16, 17], [10, 19]],
  ["5", [9, 17], [10, 11]],
  ["noon", [9, 17], [10, 11]],
])("%j typed into the range from 10 to 17 gives %j at its start, %j at its end", (text, from, to) => {
  const hours = { openingHour: 9, closingHour: 19, timeFrom: 10, timeTo: 17 };
  expect(correctTimeFrom(unformatTime(text), hours)).toEqual(from);
  expect(correctTimeTo(unformatTime(text), hours)).toEqual(to);
});
