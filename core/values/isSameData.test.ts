/*
 * Checks each pair in both orders, so a row also shows that swapping the arguments changes
 * nothing.
 */
import { expect, it } from "vitest";
import { isSameData } from "./isSameData";

/**
 * Shared by both sides of the first row, since functions are the same only by identity.
 */
const callback = () => {};

it.each([
  [{ list: [1, { callback }], text: "a" }, { text: "a", list: [1, { callback }] }, true],
  [{ list: [1, { text: "a" }] }, { list: [1, { text: "b" }] }, false],
  [{ callback }, { callback: () => {} }, false],
  [{ back: undefined }, { left: undefined }, false],
  [{}, { back: {} }, false],
  [[1], [1, 2], false],
  [[], {}, false],
  [null, {}, false],
])("compares %j with %j: %s", (first, second, isSame) => {
  expect([isSameData(first, second), isSameData(second, first)]).toEqual([isSame, isSame]);
});
