/*
 * Checks how GridPreview folds numbered tiles, splits them into rows and sets the width classes of
 * the cells. The grids of all configured breakpoints are in the page at once, so each check names
 * the one it reads.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { range } from "es-toolkit";
import { expect, it } from "vitest";
import { type BreakpointConfig, GridPreview } from "./GridPreview";

function showTiles(count: number, breakpointConfig?: BreakpointConfig) {
  const tiles = range(1, count + 1).map((number) => <i key={number}>{number}</i>);
  const { page } = showInShop(<GridPreview tiles={tiles} breakpointConfig={breakpointConfig} />);
  return {
    page,
    /** The text of each cell, row by row. */
    rows: (breakpoint: string) =>
      Array.from(page.querySelectorAll(`.sc__visible-${breakpoint}-only > .sc__row`), (row) =>
        Array.from(row.children, (cell) => cell.textContent).join(" "),
      ),
  };
}

it("folds ten tiles for each width, and unfolds them all at once", () => {
  const { page, rows } = showTiles(10);
  // Six cells at most: five tiles and the one that unfolds, which counts 10 - 5 = 5. For "lg" four
  // cells leave three tiles and "+7".
  expect(rows("xs")).toEqual(["1 2 3", "4 5 +5"]);
  expect(rows("lg")).toEqual(["1 2 3 +7"]);
  // This presses the first such cell, in the "xs" grid; "lg" unfolds too because both share one
  // state.
  update(() => page.querySelector<HTMLElement>(".sc__show-more-tiles")?.click());
  expect(rows("xs")).toEqual(["1 2 3", "4 5 6", "7 8 9", "10"]);
  expect(rows("lg")).toEqual(["1 2 3 4", "5 6 7 8", "9 10"]);
});

// Six tiles just fit and stay unfolded. Empty settings fall back to four cells in rows of four, so
// five tiles give three and "+2".
it.each([
  [0, undefined, []],
  [6, undefined, ["1 2 3", "4 5 6"]],
  [10, { xs: { maxDisplayed: 4, tilesPerRow: 3 } }, ["1 2 3", "+7"]],
  [5, { xs: {} }, ["1 2 3 +2"]],
])("lays out %i tiles by %j", (count, breakpoints, expected) => {
  expect(showTiles(count, breakpoints).rows("xs")).toEqual(expected);
});

it("lets only the first row size itself, and marks a single tile", () => {
  const classes = (count: number, breakpoint: string) =>
    Array.from(
      showTiles(count).page.querySelectorAll(`.sc__visible-${breakpoint}-only .sc__tile`),
      (cell) => cell.className,
    );
  // The fourth tile opens the second row and gets a fixed width: 12 / 3 = 4.
  expect(classes(4, "sm")).toEqual([...Array(3).fill("sc__tile sc__col"), "sc__tile sc__col-4"]);
  expect(classes(1, "md")).toEqual(["sc__tile sc__col-4 sc__single-tile"]);
});
