/*
 * Checks roundToHalfStars; 1.15, stored slightly below that value, becomes 1.1 and so gives one
 * star.
 */
import { expect, it } from "vitest";
import { roundToHalfStars } from "./RatingStars";

it.each([
  [undefined, 0],
  [Number.NaN, 0],
  [0.1, 0],
  [0.2, 0.5],
  [1.15, 1],
  [2.5, 2.5],
  [3.14, 3],
  [3.16, 3.5],
  [4.65, 5],
  [4.96, 5],
])("shows a rating of %s by %s stars", (rate, stars) => {
  expect(roundToHalfStars(rate)).toBe(stars);
});
