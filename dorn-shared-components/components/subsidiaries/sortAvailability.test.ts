/*
 * Folds a row of column taps into one sorting and compares the resulting order of codes for five
 * fixed entries.
 */
import type { StoreAvailability } from "@core/stores/StoreAvailability";
import { expect, test } from "vitest";
import { nextSorting, type Sorting, type SortKey, sortAvailability } from "./sortAvailability";

/**
 * Entry 2 has no name, 3 no distance, 4 neither stock index nor floor, so missing values take part
 * in the comparisons.
 */
const entries: StoreAvailability[] = [
  { code: "1", name: "bern", distance: 9, formattedSubsidiaryStockStatusIndex: 2, formattedFloor: "A" },
  { code: "2", distance: 5, formattedSubsidiaryStockStatusIndex: 0, formattedFloor: "" },
  { code: "3", name: "Wien", formattedSubsidiaryStockStatusIndex: 2 },
  { code: "4", name: "Graz", distance: 12.5 },
  { code: "5", name: "Graz", distance: 3, formattedSubsidiaryStockStatusIndex: 2, formattedFloor: "A" },
];

test.each<[SortKey[], string]>([
  [[], "12345"],
  [["DISTANCE"], "52143"],
  [["DISTANCE", "DISTANCE"], "34125"],
  [["DISTANCE", "DISTANCE", "DISTANCE"], "52143"],
  [["DISTANCE", "SUBSIDIARY"], "54312"],
  [["AVAILABILITY"], "51324"],
  [["AVAILABILITY", "AVAILABILITY"], "42315"],
  [["DEPARTMENT"], "25143"],
])("taps on %j give the order %s", (taps, order) => {
  // Each tap builds on the sorting before it. Two on DISTANCE turn 52143 into 34125, so the entry
  // without a distance then leads.
  const sorting = taps.reduce<Sorting | undefined>(nextSorting, undefined);
  expect(sortAvailability(entries, sorting).map(({ code }) => code)).toEqual([...order]);
});
