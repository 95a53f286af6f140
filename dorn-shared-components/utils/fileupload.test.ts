/*
 * Puts small in-memory files through the attachment rules: which are taken or refused, what kind a
 * MIME type means, and how request parts are named. Results are flattened to short strings,
 * accepted names before refusals.
 */
import { expect, it } from "vitest";
import { byPartName, checkFiles, checkType } from "./fileupload";

const limits = { maxFileSize: 10, maxFileCount: 5 };
const file = (name: string, size = 1, type = "") => new File(["x".repeat(size)], name, { type });

function check(batch: File[], attachedCount = 0) {
  const { accepted, errors } = checkFiles(batch, attachedCount, limits);
  return [
    ...accepted.map(({ name }) => name),
    ...errors.map(({ messageKey }) => messageKey.split(".").at(-1)),
  ];
}

it.each([
  ["scan.PDF", 9, "scan.PDF"],
  ["scan.pdf", 10, "exceedsMaxFileSize"],
  ["scan.pdf.exe", 1, "wrongFileType"],
  ["pdf", 1, "wrongFileType"],
  ["all.rar", 10, "exceedsMaxFileSize"],
])("makes of %s with %i bytes: %s", (name, size, result) => {
  expect(check([file(name, size)])).toEqual([result]);
});

it("counts only the files that it takes", () => {
  // Four attached files leave one place. a.jpg has 10 bytes, which is not below the limit, so it
  // uses no place; b.jpg fills it, and c.exe fails on the count, which is tested before the type.
  expect(check([file("a.jpg", 10), file("b.jpg"), file("c.exe")], 4)).toEqual([
    "b.jpg",
    "exceedsMaxFileSize",
    "exceedsMaxFileCount",
  ]);
});

it.each([
  ["application/x-zip-compressed", "zip"],
  ["image/gif", "image"],
  ["image/heic", "other"],
  ["application/vnd.ms-excel", "excel"],
  ["application/vnd.openxmlformats-officedocument.wordprocessingml.document", "word"],
  ["application/vnd.oasis.opendocument.spreadsheet", "openoffice"],
  ["", "other"],
  [undefined, null],
])("knows the type %s as %s", (type, kind) => {
  expect(checkType(type)).toBe(kind);
});

it("gives every file a part of its own, and a name to the last file that bears it", () => {
  const files = ["image.jpg", "image-1.jpg", "image.jpg", "", "image.jpg"].map((name) => file(name));
  // indexOf goes by identity, which tells equally named files apart. The first skips
  // "image-1.jpg", which a real file bears.
  const parts = Object.entries(byPartName(files)).map(([name, part]) => [name, files.indexOf(part)]);
  expect(parts).toEqual([
    ["image-2.jpg", 0],
    ["image-1.jpg", 1],
    ["image-3.jpg", 2],
    ["image.jpg", 4],
  ]);
});
