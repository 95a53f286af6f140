import { expect, it } from "vitest";
import { convertUserAddressData, updateDefaultAddress } from "./addressutils";

const addresses = [{ id: "A" }, { id: "B" }, { id: "C" }];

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
  const changed = updateDefaultAddress(book, [
    { id: "B", defaultPaymentAddress: true, missingPhoneNumber: false },
    { id: "C", defaultShippingAddress: true, missingPhoneNumber: true },
  ]);
  expect(changed).toEqual({
    addresses: book.addresses,
    defaultPaymentAddress: "B",
    defaultShippingAddress: "C",
    missingPhoneNumber: true,
  });
});
