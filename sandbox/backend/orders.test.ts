/*
 * Checks the customer's order endpoints through a test visitor who logs in as one of the sample
 * customers. The searches are compared with the numbers of the sample purchases, the sums with
 * each suborder's balance. The last test logs in as another customer and expects a 404 for
 * whatever belongs to Mia.
 */
import type { OnlineOfflineOrder } from "@core/order/OnlineOfflineOrder";
import { sampleOrders } from "@sandbox/data/pastPurchases";
import { sumBy } from "es-toolkit";
import { expect, it } from "vitest";
import { createTestVisitor } from "./testVisitor";

/**
 * Logs in by password and returns helpers that send the token along; the visitor itself sends none
 * unless told to.
 */
async function openAs(name: string, country = "de") {
  const visitor = await createTestVisitor(`${country}.dornvale.localhost`);
  const login = { username: `${name}@example.org`, password: `${name}-sandbox-1` };
  const { access_token } = await visitor.oauth({ grant_type: "password", ...login });
  const headers = { authorization: `Bearer ${access_token}` };
  const ask = (path: string) => visitor.send("GET", `/api/v3/dornvale.${country}/orders${path}`, { headers });
  const search = async (query: string): Promise<OnlineOfflineOrder[]> =>
    (await ask(`/onlineoffline?${query}`)).body.orders;
  return { visitor, ask, search };
}

// The names stand in the order of the answer, newest first, since the comparison is of whole
// arrays. Two delivery flags widen the search, while two search words narrow it.
it.each([
  ["type=OPEN", ["reserved", "underWay", "kitchen", "troubled"]],
  ["additionalFilter=return", ["troubled", "inParts"]],
  ["additionalFilter=return&timespan=30d", ["troubled"]],
  ["additionalFilter=reversal", ["troubled", "cancelled"]],
  ["additionalFilter=stationary", ["cashSale", "kitchen"]],
  ["deliveryFlags=52&deliveryFlags=51", ["reserved", "underWay", "cashSale"]],
  ["searchparameter=MOLNIA%20dreisitzer", ["underWay"]],
  ["type=&searchparameter=4710000005-1", ["hundredPositions"]],
] as const)("finds Mia's orders by %s", async (query, names) => {
  const { search } = await openAs("mia");
  expect((await search(query)).map(({ code }) => code)).toEqual(names.map((name) => sampleOrders[name]));
});

it.each(["de", "cz"])("lists positions that add up to each suborder's total in %s", async (country) => {
  const { search } = await openAs("mia", country);
  const subOrders = (await search("currentPage=1")).flatMap((order) => order.subOrders ?? []);

  for (const { balances, positionGroups: [group] = [] } of subOrders) {
    const sum = sumBy(group?.positions ?? [], ({ value }) => value?.value ?? 0);
    // A suborder whose first group is not of the type "order" must have a balance of zero. A
    // missing balance becomes NaN, which is close to no number, so it fails.
    expect(group?.type === "order" ? sum : 0).toBeCloseTo(balances?.[0]?.value ?? Number.NaN);
  }
  // Keeps the loop from passing on an empty list. A page holds eight orders, so more than eight
  // suborders also means that some order has several.
  expect(subOrders.length).toBeGreaterThan(8);
});

it("hands out no order and no paper of another customer", async () => {
  const { visitor, ask, search } = await openAs("paul");
  const [own] = await search("");
  const address = own?.subOrders?.[0]?.documents?.[0]?.downloadInformation ?? "";
  // Paul's own document address with only the order number exchanged: its key still belongs to
  // Paul's order and must not open Mia's.
  const strangers = new URL(address).pathname.replace(`${own?.code}`, sampleOrders.underWay);

  expect((await ask(`/${sampleOrders.underWay}-1`)).status).toBe(404);
  expect((await ask(`/${sampleOrders.underWay}/download`)).status).toBe(404);
  expect((await visitor.send("GET", strangers)).status).toBe(404);
});
