/*
 * Renders the list with given stores and checks what a customer gets: the texts and tick of a row,
 * the code handed over on a press, and the number of rows before the list is expanded.
 */
import { showInShop } from "@app/testing/showInShop";
import type { StoreAvailability } from "@core/stores/StoreAvailability";
import { expect, test, vi } from "vitest";
import { SubsidiaryList } from "./SubsidiaryList";

const messages = {
  "shared.subsidiaryList.entry.collectionReady.label": "Ready",
  "shared.subsidiaryList.entry.collectionReady.notAvailable": "never",
};

function showList(subsidiaries: StoreAvailability[]) {
  const onEntrySelected = vi.fn();
  const list = (
    <SubsidiaryList subsidiaries={subsidiaries} onlineAvailable onEntrySelected={onEntrySelected} />
  );
  return { ...showInShop(list, { messages }), onEntrySelected };
}

// An unknown stock counts as available: undefined gives HIGH and a tick. Without stock, a ready
// time still replaces the "never" text.
test.each([
  [0, "", "NONE", false, "never"],
  [0, "Friday", "NONE", false, "Friday"],
  [1, "today", "LOW", true, "today"],
  [2, "today", "HIGH", true, "today"],
  [undefined, "today", "HIGH", true, "today"],
])(
  "a stock of %s, ready %j, is %s",
  (inSubsidiaryStockStatus, selfServiceDeliveryTime, level, isTicked, ready) => {
    const { page, onEntrySelected } = showList([
      { code: "G1", inSubsidiaryStockStatus, selfServiceDeliveryTime },
    ]);
    // The selectors carry the prefix that `ClassNamePrefix` puts before the class names.
    const row = page.querySelector<HTMLElement>(".sc__-store")!;
    const cell = (scope: string) => row.querySelector<HTMLElement>(`[data-tracking-scope=${scope}]`)!;

    expect(cell("availability").dataset.trackingCode).toBe(level);
    expect(cell("orderable").textContent).toBe(`Ready:\u00a0${ready}`);
    expect(row.querySelector(".sc__-check") !== null).toBe(isTicked);
    row.click();
    // The store has no `pointOfService`, so the code is the entry's own; one press has to give one
    // call.
    expect(onEntrySelected.mock.calls).toEqual([["G1"]]);
  },
);

// Five stores plus header and online shop make 7 rows. A sixth store adds the toggle but no row,
// and without stores even the header is gone.
test.each([
  [0, 0, false],
  [5, 7, false],
  [6, 7, true],
])("%i stores give %i rows with the header and the online shop", (count, rows, hasToggle) => {
  const { page } = showList(Array.from({ length: count }, (_, index) => ({ code: `S${index}` })));
  expect(page.querySelectorAll(".sc__subsidiary-row")).toHaveLength(rows);
  expect(page.querySelector("[data-tracking-scope=showMore]") !== null).toBe(hasToggle);
});
