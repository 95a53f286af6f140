/*
 * Pins down what the sample purchases become once they are orders. Other tests and sample data
 * refer to them by number, so a shifted number shows here first.
 */
import { sampleOrders } from "@sandbox/data/pastPurchases";
import { expect, it } from "vitest";
import { statusOf } from "./orderBook";
import { lookUpOrder, ordersOf } from "./pastOrders";
import { openShop } from "./shop";

/**
 * Opens a new shop at each call, so no test sees orders of another.
 */
const site = () => ({ shop: openShop(), brand: "dornvale", country: "cz" }) as const;

// Each row gives the sample, the payer's last name, the current status of each suborder in turn,
// and the number of lines over all suborders.
it.each([
  ["underWay", "Muster", ["inpreparation", "shipped", "readytopickup"], 5],
  ["kitchen", "Muster", ["inpreparation"], 3],
  ["reserved", "Muster", ["ordered"], 1],
  ["troubled", "Muster", ["delivered"], 3],
  ["hundredPositions", "Muster", ["delivered"], 100],
  ["cashSale", "Muster", ["pickedup"], 2],
  ["inParts", "Muster", ["delivered", "delivered"], 3],
  ["cancelled", "Muster", ["cancelled"], 1],
  ["ofDvorak", "Dvořák", ["inpreparation"], 2],
  ["ofONeil", "O'Neil 100%", ["shipped"], 1],
] as const)("keeps the sample %s under its number", (name, lastname, statuses, positions) => {
  const order = lookUpOrder(site(), sampleOrders[name]);

  expect(order?.paymentAddress.lastname).toBe(lastname);
  expect(order?.subOrders.map((subOrder) => statusOf(order, subOrder))).toEqual(statuses);
  expect(order?.subOrders.flatMap(({ lines }) => lines)).toHaveLength(positions);
});

it("has nothing happen in the future, and no order without goods", () => {
  for (const { subOrders } of ordersOf(site())) {
    expect(subOrders).not.toHaveLength(0);
    // The plus sign turns the date into milliseconds for the comparison.
    for (const { at } of subOrders.flatMap(({ steps }) => steps)) expect(+at).toBeLessThan(Date.now());
  }
});
