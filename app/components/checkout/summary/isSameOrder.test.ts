/*
 * Pins down which differences between two orders or addresses count. One base order is compared
 * with copies in which single fields are replaced: first by changes a customer would not see, then
 * by ones they would. A last table does the same for addresses alone, where the rules are
 * stricter.
 */
import type { AddressRecord } from "@core/account/types";
import type { CartEntry } from "@core/basket/Basket";
import type { Voucher } from "@core/basket/Voucher";
import type { CheckoutSummary } from "@core/checkout/CheckoutContent";
import type { CheckoutSubOrder } from "@core/order/CheckoutOrder";
import { sampleAddress } from "@core/testing/sampleAddress";
import { sampleBasket, sampleEntry, sampleProduct } from "@core/testing/sampleBasket";
import { expect, it } from "vitest";
import { isSameAddress, isSameOrder } from "./isSameOrder";

/**
 * Two entries, so that reversing them really changes the order of the list.
 */
const entries = [sampleEntry(sampleProduct("1")), sampleEntry(sampleProduct("2"))];
const vouchers: Voucher[] = ["A", "B"].map((code) => ({
  code,
  type: "VOUCHER",
  voucherApplied: true,
  appliedAmount: 5,
}));
const parcel: CheckoutSubOrder = {
  code: "parcel",
  deliveryInfo: { deliveryTime: 3, deliveryTitle: "By parcel", deliveryTimeText: "in 3 days" },
  entries,
};
/**
 * Has no deliveryInfo, which keeps the case of missing delivery texts and an unknown time in each
 * comparison of orders.
 */
const carrier: CheckoutSubOrder = { code: "carrier", entries: [sampleEntry(sampleProduct("3"))] };

const order: CheckoutSummary = {
  ...sampleBasket(entries, { grandTotalPrice: 19.9, deliveryCost: 0, vouchers }),
  paymentAddress: sampleAddress(),
  deliveryAddress: sampleAddress(),
  paymentInfo: { paymentCode: "bank" },
  subOrders: [parcel, carrier],
};

/** With fields that the shop does not know. */
const withNews = <Known extends object>(known: Known, news: object): Known => ({ ...known, ...news });

// For the amounts, 19.900000001 and 19.9 both round to 1990 cents, and -1e-9 rounds to minus zero,
// which has to equal 0.
it.each<[string, Partial<CheckoutSummary>]>([
  ["times and keys", { code: "2", paymentAddress: withNews(sampleAddress({ id: "9" }), { modified: 2 }) }],
  [
    "times of the delivery",
    {
      subOrders: [
        { ...parcel, code: "9", deliveryInfo: withNews({ ...parcel.deliveryInfo }, { asked: 2 }) },
        carrier,
      ],
    },
  ],
  [
    "lists in another order",
    { subOrders: [carrier, { ...parcel, entries: entries.toReversed() }], vouchers: vouchers.toReversed() },
  ],
  ["empty texts", { userComment: "", deliveryAddress: sampleAddress({ title: "" }) }],
  ["amounts added up anew", { grandTotalPrice: 19.900000001, deliveryCost: -1e-9, assemblyCost: 0 }],
])("takes an order for the same that comes with new %s", (_case, news) => {
  // The spread replaces whole top-level fields, which is why the cases for one part still list
  // both subOrders.
  expect(isSameOrder(order, { ...order, ...news })).toBe(true);
});

/**
 * Changes the entry at index 0 alone and keeps the rest, so a failing case points to the given
 * fields.
 */
const withFirstEntry = (fields: Partial<CartEntry>) => ({
  subOrders: [
    { ...parcel, entries: entries.map((entry, index) => (index ? entry : { ...entry, ...fields })) },
    carrier,
  ],
});

// 19.91 becomes 1991 cents against 1990, the smallest step that must be noticed. The delivery case
// changes only the text and leaves deliveryTime at 3, as the text is what the customer reads.
it.each<[string, Partial<CheckoutSummary>]>([
  ["street", { deliveryAddress: sampleAddress({ street: "New" }) }],
  ["e-mail address", { paymentAddress: sampleAddress({ email: "new@example.org" }) }],
  ["way to pay", { paymentInfo: { paymentCode: "invoice" } }],
  ["comment", { userComment: "Ring twice" }],
  ["cent", { grandTotalPrice: 19.91 }],
  ["voucher", { vouchers: vouchers.slice(1) }],
  [
    "delivery time",
    {
      subOrders: [
        { ...parcel, deliveryInfo: { ...parcel.deliveryInfo, deliveryTimeText: "in May" } },
        carrier,
      ],
    },
  ],
  ["quantity", withFirstEntry({ quantity: 2 })],
  ["colour", withFirstEntry({ product: sampleProduct("1", { color: "red" }) })],
])("tells another %s", (_case, news) => {
  expect(isSameOrder(order, { ...order, ...news })).toBe(false);
});

// Phone and tax numbers count here, although isSameOrder leaves them out because the summary
// comparison covers only the address lines and e-mail.
it.each<[string, boolean, Partial<AddressRecord>]>([
  ["keys and times", true, withNews({ id: "9" }, { modified: 2 })],
  ["phone number", false, { phone1: "012345" }],
  ["tax number", false, { salesTaxNumbers: [{ type: "UID", number: "1" }] }],
])("takes an address with other %s for the same: %s", (_what, isSame, news) => {
  expect(isSameAddress(sampleAddress(), { ...sampleAddress(), ...news })).toBe(isSame);
});
