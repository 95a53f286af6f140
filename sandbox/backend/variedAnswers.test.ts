// @vitest-environment node
import { samples } from "@sandbox/data/samples";
import { expect, it } from "vitest";
import { createTestVisitor } from "./testVisitor";

/**
 * Variation has to be asked for, since createTestVisitor passes an empty manner by default.
 */
const visit = () => createTestVisitor("de.dornvale.localhost", { isVaried: true });

it("tells something new in every record, but none that shops look up names in", async () => {
  const { get, write } = await visit();
  // Without this product the cart would have no first entry to read a price from.
  await write("POST", "/m/mobile/de/v1/cart/addproduct", { productCode: samples.parcel, quantity: 1 });
  const newsOfPrice = async () => {
    const { entries } = (await get("/m/mobile/de/v1/cart/content")).data;
    return entries[0].product.price.unknownNumber;
  };
  const first = await newsOfPrice();
  expect(first).toEqual(expect.any(Number));
  expect(await newsOfPrice()).not.toBe(first);

  const { messages } = (await get("/rest/mobile/v2/initialData")).data;
  // Texts are looked up by name here, so an added number or record would show up as a value that
  // is no string.
  expect(Object.values(messages).filter((message) => typeof message !== "string")).toEqual([]);
});

it("turns a list without an order, in the same way after each reset", async () => {
  const { get, send } = await visit();
  const codes = async (): Promise<string[]> => (await get("/rest/mobile/v1/product/offerids")).data.offerIds;
  // The n-th answer is turned by n: A B C D comes first as B C D A, then as C D A B.
  const [first, second] = [await codes(), await codes()];
  expect(second).not.toEqual(first);
  // toSorted copies, so first and second keep their order for the comparison below.
  expect(second.toSorted()).toEqual(first.toSorted());

  // Starts the count of answers anew, so the next two are turned by one and two again.
  await send("POST", "/sandbox/reset");
  expect([await codes(), await codes()]).toEqual([first, second]);
});
