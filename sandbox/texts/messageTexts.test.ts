// @vitest-environment node
import { readdirSync, readFileSync } from "node:fs";
import { general } from "@www/tables/general";
import { expect, it } from "vitest";
import { messageTexts } from "./messageTexts";

/** Codes that the shop's sources ask for by name. */
function codesInUse(): string[] {
  // The folder names are relative, so the tests must run from the directory that holds these
  // three. The recursive listing gives paths relative to the folder it reads, which is why the
  // folder is put in front again before the files are opened. It also lists directories; the check
  // of the ending drops those along with styles and other assets, and test files are left out so
  // that codes made up for a test don't count as asked for.
  const sources = ["app", "dorn-shared-components", "www"]
    .flatMap((folder) => readdirSync(folder, { recursive: true }).map((path) => `${folder}/${path}`))
    .filter((path) => /\.tsx?$/.test(path) && !path.includes(".test."));
  // Finds a code in three places: as the first argument of getMessage, after "title: " or "text:
  // ", and in attributes such as label or any whose name ends in "code" or "Code", with or without
  // a brace before the quote. The captured part needs at least one dot, so
  // getMessage("header.menu") yields header.menu, while label="Menu" is passed over as plain
  // wording. Only double-quoted literals match; a code put together at run time goes unnoticed.
  // The g flag is required, as matchAll throws without it.
  const asked =
    /(?:getMessage\(\s*|\b(?:title|text): |\b(?:\w*[cC]ode|label|placeholder|text|infoIcon)=\{?)"((?:\w+\.)+\w+)"/g;
  // Each match is an array with the whole hit first and the code second, hence the skipped first
  // element. The empty default never takes effect, because the pattern can't match without its
  // group. Repeated codes are kept, so one that is asked for in two places is reported twice when
  // its text is missing.
  return sources.flatMap((path) =>
    [...readFileSync(path, "utf8").matchAll(asked)].map(([, code = ""]) => code),
  );
}

it("has a text for every code that the shop asks for", () => {
  // A code with the prefix "mobile." counts as known when the rest of it has a text:
  // mobile.header.menu is looked up as header.menu. The pattern is anchored, so "mobile." further
  // inside a code stays.
  const known = (code: string) => code.replace(/^mobile\./, "") in messageTexts;
  // Comparing the list of unknown codes with an empty one, instead of testing each code for true,
  // makes a failure print all missing codes at once.
  expect(codesInUse().filter((code) => !known(code))).toEqual([]);
});

it("has a text for every sort order", () => {
  // The sort orders come from the shop's own table, so a new one there needs a text under
  // facets.sorting followed by its name. The list of sort orders may be absent, in which case the
  // result is an empty array.
  const codes = general.sortings?.map((sorting) => `facets.sorting.${sorting}`) ?? [];
  // Without this check an absent or empty list of sort orders would let the next expectation pass
  // with nothing compared.
  expect(codes.length).toBeGreaterThan(0);
  expect(codes.filter((code) => !(code in messageTexts))).toEqual([]);
});

it("says the same in both languages, with the same placeholders, links and actions", () => {
  // Collects placeholders in braces and whole tags, attributes included. Sorting lets each
  // language put them in its own word order, while repeats still count: the five list items of
  // onboarding.infobox.content must be five in both. For cookie.bar.text both sides give the
  // closing tag and then the opening one with its address, so a link that differs between the
  // languages fails. A text without such parts yields null from match, which becomes an empty
  // list.
  const fixedParts = (text: string) => text.match(/\{\w+\}|<[^>]+>/g)?.sort() ?? [];
  // Runs over the merged table, so where two of its parts share a code, only the text spread last
  // is checked. The first entry that fails ends the loop.
  for (const [code, { de, en }] of Object.entries(messageTexts)) {
    // An empty string on either side makes the expression falsy. The code is passed as the
    // message, since the values alone wouldn't tell which entry failed.
    expect(de && en, code).toBeTruthy();
    expect(fixedParts(en), code).toEqual(fixedParts(de));
  }
});
