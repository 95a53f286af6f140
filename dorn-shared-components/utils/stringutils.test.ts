/*
 * Pins down which line-break tags count: lower-case ones with at most one blank, while other
 * spellings stay. Also checks that an empty part is never found.
 */
import { expect, it } from "vitest";
import { containsCaseInsensitive, removeBreakLine } from "./stringutils";

it.each([
  ["a<br>b<br/>c<br />d</br>e", "a b c d e"],
  ["a<BR>b<br  />c<br id=x>", "a<BR>b<br  />c<br id=x>"],
  [null, ""],
])("lets %j run on as %j", (text, line) => {
  expect(removeBreakLine(text)).toBe(line);
});

it("finds a part in any case, but no empty one", () => {
  expect(["rAZ", "linz", ""].map((part) => containsCaseInsensitive("Graz", part))).toEqual([
    true,
    false,
    false,
  ]);
});
