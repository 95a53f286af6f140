/*
 * Renders the cart list with its delivery options and checks three things: the wording for each
 * brand, what a tap opens or sends, and how amounts are shown. The tests share one set of options
 * and a helper that renders the rows, records the updates and presses elements by selector.
 */
import { showInShop } from "@app/testing/showInShop";
import type { CartEntry } from "@core/basket/Basket";
import type { DeliveryOption } from "@core/basket/DeliveryOption";
import { fill } from "@core/testing/fill";
import { sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { testConfig } from "@core/testing/testConfig";
import { createPath } from "history";
import { expect, it, vi } from "vitest";
import { CartList } from "./CartList";

/**
 * Two options are offered, but three rows are expected, since the delivery can be assembled. The
 * two assembly costs differ so that the texts show which one is used: 15 in the price, 30 in the
 * added text.
 */
const deliveryOptions: DeliveryOption[] = [
  { code: "selfservice", deliveryCost: 0, deliveryTimeText: "today" },
  {
    code: "delivery",
    deliveryCost: 49,
    deliveryCostText: "carrier",
    deliveryTimeText: "2 weeks",
    assemblyAvailable: "deliveryAndAssembly",
    assemblyCost: 30,
    assemblyCostSingle: 15,
  },
];
const messages = {
  "mobile.cart.options.insubsidiary": "in",
  "mobile.cart.assemblyCostText": "assembly {0}",
  "mobile.cartentry.sqrMeterPackages": "{0} m², {1} packages",
};
const priceFormat = { fractionSeparator: ",", zeroesAfterFractionSeparator: true };

const chair = sampleProduct("chair", { maxOrderableAmount: 5 });
/**
 * The ampersand in the id shows whether it is encoded: addresses need "a%26b", changes sent to the
 * cart the plain "a&b".
 */
const planned = { ...chair, configuredProduct: true, configuredProductData: { configuredId: "a&b" } };
/**
 * The angle brackets must appear as text and not be taken for a tag.
 */
const selectedStore = { code: "S1", name: "<North>" };

/**
 * Exactly one of the three brand flags is true, chosen by the name given; the rest of the
 * configuration is the same for each brand.
 */
function showRows(entries: CartEntry[], rail = "dornvale") {
  const update = vi.fn(async (_change: object) => {});
  const list = <CartList entries={entries} updateCartEntry={update} showDeliveryOptions />;
  const brand = { isVok: rail === "dornvale", isPllr: rail === "pellaro", isSndr: rail === "sandrik" };
  const shop = showInShop(list, { config: { ...testConfig({ priceFormat }), ...brand }, messages });
  const all = (selector: string) => [...shop.page.querySelectorAll<HTMLElement>(selector)];
  // Presses the first match and does nothing if there is none, so the expectations after it have
  // to notice a missing element.
  const press = (selector: string) => all(selector)[0]?.click();
  return { ...shop, update, all, press };
}

// The texts are compared to the last space and comma, because the brands differ in just these:
// "(49,00), 2 weeks" against "(49,00),2 weeks".
it.each([
  ["dornvale", [" (0,00) in <North>today", " (49,00), 2 weeks", " (49,00 + 15,00), 2 weeks"]],
  ["sandrik", [" (0,00) in <North> (0,00) today", " (49,00),2 weeks", " (49,00 + 15,00),2 weeks"]],
  [
    "pellaro",
    [
      " (0,00) in <North> (0,00) today",
      " (49,00)(carrier), 2 weeks",
      " (49,00 + 15,00)(49,00 + assembly 30,00), 2 weeks",
    ],
  ],
])("words the ways of delivery as %s does", (rail, texts) => {
  const { all } = showRows([sampleEntry(chair, { deliveryOptions, selectedStore })], rail);
  // Reads the radio buttons alone, so the links of the pick-up row are not part of the text.
  expect(all("[role=radio]").map(({ textContent }) => textContent)).toEqual(texts);
});

// The first link in the pick-up row depends on the store: without one it leads to the selection,
// with one to the store's page.
it.each([
  ["pick-up without a store", {}, ".selfservice", "/cart/options/chair/storeselection?configuredId=a%26b"],
  ["the link to the stores", {}, ".selfservice a", "/cart/options/chair/storeselection?configuredId=a%26b"],
  ["the link to its store", selectedStore, ".selfservice a", "/subsidiaries/S1"],
])("opens one page and sends nothing for %s", (_, store, control, address) => {
  const { press, update, history } = showRows([
    sampleEntry(planned, { deliveryOptions, selectedStore: store }),
  ]);
  press(control);
  expect(createPath(history.location)).toBe(address);
  // The starting entry and one new one. A third would mean that the tap on a link had also reached
  // the row.
  expect(history.getHistoryStack()).toHaveLength(2);
  // Matters most in the case with a store, where a tap that reached the row would send a change.
  expect(update).not.toHaveBeenCalled();
});

// With a store already chosen, pick-up is sent like the other options instead of opening the
// selection.
it("sends the choices of a configured position with its id, and does not link it", () => {
  const { press, update, all, page } = showRows([sampleEntry(planned, { deliveryOptions, selectedStore })]);
  press(".selfservice");
  press(".deliveryAndAssembly");
  fill(page.querySelector("select"), "3");

  const position = { productCode: "chair", configuredId: "a&b" };
  // Each change names the position and the one thing that is new. The quantity arrives as the text
  // "3", just as the select holds it.
  expect(update.mock.calls.flat()).toEqual([
    { ...position, deliveryOption: "selfservice" },
    { ...position, deliveryOption: "deliveryAndAssembly" },
    { ...position, quantity: "3" },
  ]);
  expect(all("a[href^='/p/']")).toEqual([]);
});

// The area of 4.5 fills the first place of the message and the 2 packages the second; there is no
// select to change the quantity.
it("shows packages in place of a quantity for what is priced by area", () => {
  const boards = { ...chair, productUnitDiffersToPriceUnit: true };
  const { all } = showRows([
    sampleEntry(boards, { packageBasedQuantity: 2, priceRowUnitBasedQuantity: 4.5 }),
  ]);
  expect(all(".cart-entry__amount")[0]?.textContent).toBe("4,50 m², 2 packages");
  expect(all("select")).toEqual([]);
});
