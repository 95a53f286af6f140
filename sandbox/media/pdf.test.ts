/*
 * Checks the bytes that writePdf returns: the table of offsets, the escaping and replacing of
 * signs, and the breaking of lines. read decodes them as Latin-1, one character a byte, so an
 * offset from the table can be used directly as an index into the string.
 */
import { expect, it } from "vitest";
import { writePdf } from "./pdf";

const read = (...document: Parameters<typeof writePdf>) => writePdf(...document).toString("latin1");

// The rows fill three pages, and four fixed objects plus two for each page make ten.
it("tells a viewer where each object begins, on however many pages", () => {
  const rows = Array.from({ length: 100 }, (_, row): [string, string] => [`Größe ${row}`, "9 €"]);
  const file = read("Rechnung", [{ rows }]);
  const table = file.slice(Number(file.match(/startxref\n(\d+)/)?.[1]));
  const starts = Array.from(table.matchAll(/(\d{10}) 00000 n/g), ([, offset]) => Number(offset));

  expect(file).toContain("/Count 3");
  expect(starts.map((start) => file.slice(start).match(/^(\d+) 0 obj/)?.[1]).join()).toBe(
    "1,2,3,4,5,6,7,8,9,10",
  );
});

it.each([
  ["a (small) \\ sofa", "(a \\(small\\) \\\\ sofa)"],
  ["9 € or 225 Kč", "(9 \x80 or 225 Kc)"],
])("writes %s", (text, expected) => {
  expect(read("Title", [{ text }])).toContain(expected);
});

it("breaks long texts between their words and loses none", () => {
  const text = "upholstered corner sofa ".repeat(20).trim();
  const lines = Array.from(read("", [{ text }]).matchAll(/\((.+)\) Tj/g), ([, line]) => line);
  expect(lines.length).toBeGreaterThan(4);
  expect(lines.join(" ")).toBe(text);
});
