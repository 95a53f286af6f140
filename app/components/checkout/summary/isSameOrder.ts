import { getAppliedVouchers } from "@app/utils/voucherutils";
import type { AddressRecord } from "@core/account/types";
import type { CartEntry, Costs } from "@core/basket/Basket";
import { referenceOf } from "@core/basket/entries";
import type { CheckoutSummary } from "@core/checkout/CheckoutContent";
import { isEqual, omit, pick } from "es-toolkit";

/** Whether a customer who has agreed to one of them has agreed to the other. */
export const isSameOrder = (one: CheckoutSummary, other: CheckoutSummary) =>
  isEqual(termsOf(one), termsOf(other));

/** The book may hold an address twice. */
export const isSameAddress = (one?: Partial<AddressRecord>, other?: Partial<AddressRecord>) =>
  isEqual(plainAddress(one), plainAddress(other));

const plainAddress = (address: Partial<AddressRecord> = {}) => omit(address, ["id", "addressModelPk"]);

const costs = [
  "subTotal",
  "deliveryCost",
  "assemblyCost",
  "paymentCost",
  "totalTax",
  "grandTotalPrice",
] as const satisfies (keyof Costs)[];

/** All that the summary shows. The rest of an answer, such as tokens and times, may be new every time. */
function termsOf(summary: CheckoutSummary) {
  const { paymentAddress, deliveryAddress, paymentInfo, userComment, subOrders = [], vouchers } = summary;
  return {
    addresses: [plainAddress(paymentAddress), plainAddress(deliveryAddress)],
    paymentCode: paymentInfo.paymentCode,
    userComment,
    costs: pick(summary, costs),
    vouchers: getAppliedVouchers(vouchers).map(({ code, appliedAmount }) => [code, appliedAmount]),
    parts: subOrders.map(({ deliveryInfo, entries = [] }) => [deliveryInfo, entries.map(goodsOf)]),
  };
}

const goodsOf = (entry: CartEntry) => ({
  ...referenceOf(entry),
  ...pick(entry, ["quantity", "totalPrice", "selectedDeliveryOption"]),
  store: entry.selectedStore?.code,
});
