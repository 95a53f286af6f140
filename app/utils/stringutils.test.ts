/*
 * Checks that no letter belongs to two rows, since the reverse lookup could keep only one, and
 * that unlisted characters survive the conversion.
 */
import { expect, it } from "vitest";
import { map, stripAccents } from "./stringutils";

it("knows 874 letters in 84 rows, each once", () => {
  const letters = map.flatMap((row) => row.letters);
  expect([map.length, letters.length, new Set(letters).size]).toEqual([84, 874, 874]);
});

it.each([
  ["Đurđevac Čakovec Łódź Ærø", "Durdevac Cakovec Lodz AEro"],
  ["Œuvre ſ ẞ ﬁ", "Œuvre l S ﬁ"],
  ["ⒶⓩＡｚ 1", "AzAz 1"],
])("writes %s as %s", (text, plain) => {
  expect(stripAccents(text)).toBe(plain);
});
