/*
 * Checks how the address book orders its addresses and takes over new defaults, and which changes
 * are sent to set them. Addresses are given as A, B, C from oldest to newest, so the plain order
 * of the book is "CBA".
 */
import { sampleAddress } from "@core/testing/sampleAddress";
import { expect, it } from "vitest";
import { convertUserAddressData, updateDefaultAddress } from "./addressBook";
import { generateDefaultAddressSendData } from "./addressutils";

const addresses = [sampleAddress({ id: "A" }), sampleAddress({ id: "B" }), sampleAddress({ id: "C" })];

// The same default twice appears once, as in "BCA". The unknown "X" finds no address and is
// skipped, so only A moves to the front.
it.each([
  [undefined, undefined, "CBA"],
  ["B", "B", "BCA"],
  ["A", "C", "ACB"],
  ["X", "A", "ACB"],
])("puts the default addresses %s and %s first", (defaultPaymentAddress, defaultShippingAddress, order) => {
  const book = convertUserAddressData(addresses, { defaultPaymentAddress, defaultShippingAddress });
  expect(book.addresses?.map(({ id }) => id).join("")).toBe(order);
});

it("takes the default addresses from the answers", () => {
  const book = convertUserAddressData(addresses, { defaultPaymentAddress: "A", defaultShippingAddress: "A" });
  // Each answer overwrites `missingPhoneNumber`, so the last one decides: false from B, then true
  // from C.
  const changed = updateDefaultAddress(book, [
    sampleAddress({ id: "B", defaultPaymentAddress: true, missingPhoneNumber: false }),
    sampleAddress({ id: "C", defaultShippingAddress: true, missingPhoneNumber: true }),
  ]);
  expect(changed).toEqual({
    addresses: book.addresses,
    defaultPaymentAddress: "B",
    defaultShippingAddress: "C",
    missingPhoneNumber: true,
  });
});

const change = (id: string, defaultPaymentAddress: boolean, defaultShippingAddress: boolean) => ({
  id,
  defaultPaymentAddress,
  defaultShippingAddress,
});

// One address for both roles gives a single object; otherwise the result is an array, even with
// one entry.
it.each([
  ["A", "A", change("A", true, true)],
  ["A", "B", [change("A", true, false), change("B", false, true)]],
  [undefined, "B", [change("B", false, true)]],
])("asks for the defaults %s and %s", (paymentAddress, shippingAddress, changes) => {
  expect(generateDefaultAddressSendData({ paymentAddress, shippingAddress })).toEqual(changes);
});
