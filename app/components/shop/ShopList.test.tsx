/*
 * Draws store rows and checks what they show and what a tap does. A tap on the name must report
 * the store's code, while a tap on the phone link must be left to the browser.
 */
import { showInShop } from "@app/testing/showInShop";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { testConfig } from "@core/testing/testConfig";
import { expect, test, vi } from "vitest";
import { ShopList } from "./ShopList";

/**
 * The distance of zero is deliberate test data: a plain truth check would hide it, but the row
 * must say "0 km".
 */
const store: Subsidiary = {
  code: "G1",
  name: "Graz",
  distance: 0,
  address: { street: "Hauptplatz", postalcode: "8010", town: "Graz", phone1: "+43 1" },
};

test("a row with availability shows its store, and reports that store's code", () => {
  const onEntrySelected = vi.fn();
  // This entry wraps the store together with its availability; the second test passes the bare
  // store, the other form a row accepts.
  const shops = [{ subsidiary: store, availability: "orange" as const }];
  const messages = { "subsidiary.type.store": "Store", "mobile.subsidiary.type.store": "Store" };
  const { page } = showInShop(<ShopList shops={shops} onEntrySelected={onEntrySelected} />, { messages });

  expect(page.querySelector("[data-tracking-scope=availabilityInfo] > .partial-available")).not.toBeNull();
  expect([...page.querySelectorAll("p, .shop__distance")].map((line) => line.textContent)).toEqual([
    "Store",
    "Hauptplatz",
    "8010 Graz",
    "0 km",
  ]);
  page.querySelector("button")!.click();
  expect(onEntrySelected.mock.calls).toEqual([["G1"]]);
});

test("the phone number of a row dials instead of opening the store", () => {
  const onEntrySelected = vi.fn();
  const config = { ...testConfig(), isVok: false };
  // The phone number is drawn only when isVok is false; otherwise the row names the type of store
  // there.
  const { page } = showInShop(<ShopList shops={[store]} onEntrySelected={onEntrySelected} />, { config });
  let dials = false;
  // React handles the tap at its root, below the document, so this listener sees whether the row
  // has prevented the default. It then prevents it itself, so that the test doesn't follow the
  // link.
  document.addEventListener(
    "click",
    (tap) => {
      dials = !tap.defaultPrevented;
      tap.preventDefault();
    },
    { once: true },
  );

  page.querySelector<HTMLElement>('a[href="tel:+43 1"]')!.click();
  expect(dials).toBe(true);
  expect(onEntrySelected).not.toHaveBeenCalled();
});
