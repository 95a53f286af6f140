/*
 * Checks the order lookup and the booking of a delivery date through the routes themselves, with a
 * new visitor for each test. The booking test depends on its sequence: proposals are fetched
 * twice, then booked, then the order is read again.
 */
import { sampleOrders } from "@sandbox/data/pastPurchases";
import { expect, it } from "vitest";
import { createTestVisitor } from "./testVisitor";

const V1 = "/m/mobile/de/v1";

// Case and outer spaces of the name do not matter, and the number of a suborder finds its order.
// An empty name must not match.
it.each([
  [sampleOrders.underWay, " muster ", true],
  [`${sampleOrders.underWay}-2`, "Muster", true],
  [sampleOrders.ofONeil, "O'Neil 100%", true],
  [sampleOrders.ofONeil, "Muster", false],
  [sampleOrders.underWay, "", false],
  ["4719999999", "Muster", false],
])("looks up %s for '%s': %s", async (orderCode, lastname, isFound) => {
  const visitor = await createTestVisitor();
  expect((await visitor.write("POST", `${V1}/orderstatus`, { orderCode, lastname })).success).toBe(isFound);
});

it("books only what it has offered last, once, and remembers it", async () => {
  const visitor = await createTestVisitor();
  const purchase = { orderCode: sampleOrders.kitchen, lastname: "Muster", purchaseType: "STATIONARY" };
  // The values are joined in the order of the path, so the keys of `purchase` must keep theirs.
  const propose = async () => {
    const { data } = await visitor.get(`${V1}/deliveryappointment/${Object.values(purchase).join("/")}`);
    return data.deliveryAppointmentProposalEntries[0].proposalId;
  };
  const book = async (proposalId: string) =>
    (await visitor.write("POST", `${V1}/deliveryappointment`, { ...purchase, proposalId })).success;

  const [earlier, later] = [await propose(), await propose()];
  // The first proposal was replaced by the second, and the second can be booked just once.
  expect([await book(earlier), await book(later), await book(later)]).toEqual([false, true, false]);

  const [order] = (await visitor.write("POST", `${V1}/orderstatus`, purchase)).data.orders;
  expect(order.deliveryAppointmentAvailable).toBe(false);
  expect(order.orderStatusEntries[0].currentState).toBe("DELIVERY.DATE");
});
