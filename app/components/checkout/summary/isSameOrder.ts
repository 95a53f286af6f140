import { postalFields } from "@app/forms/address/postalAddress";
import { getAppliedVouchers } from "@app/utils/voucherutils";
import type { AddressRecord } from "@core/account/types";
import type { CartEntry, Costs } from "@core/basket/Basket";
import type { CheckoutSummary } from "@core/checkout/CheckoutContent";
import type { CheckoutSubOrder } from "@core/order/CheckoutOrder";
import { isEqual } from "es-toolkit";

/** Whether a customer who has agreed to one of them has agreed to the other: both look the same. */
export const isSameOrder = (one: CheckoutSummary, other: CheckoutSummary) =>
  isEqual(shownOf(one), shownOf(other));

/** The book may hold an address twice. */
export const isSameAddress = (one?: Partial<AddressRecord>, other?: Partial<AddressRecord>) =>
  isEqual(enteredIn(one), enteredIn(other));

const enteredIn = (address?: Partial<AddressRecord>) => [
  textsOf(address, [...postalFields, "tarifcardNr", "country"]),
  inAnyOrder((address?.salesTaxNumbers ?? []).map((entry) => textsOf(entry, ["type", "number"]))),
];

const addressLines = [
  ...(["gender", "title", "firstname", "lastname"] as const),
  ...(["street", "streetNumber", "postalcode", "town"] as const),
];

const costs = [
  "subTotal",
  "deliveryCost",
  "assemblyCost",
  "paymentCost",
  "totalTax",
  "grandTotalPrice",
] as const satisfies (keyof Costs)[];

/**
 * What the summary shows, but for pictures and labels. All else in an answer may be new every time, such as keys and
 * times, and its lists may come in any order.
 */
function shownOf(summary: CheckoutSummary) {
  const { paymentAddress, deliveryAddress, paymentInfo, userComment, subOrders = [], vouchers } = summary;
  return {
    paymentAddress: textsOf(paymentAddress, [...addressLines, "email"]),
    deliveryAddress: textsOf(deliveryAddress, addressLines),
    paymentCode: paymentInfo.paymentCode,
    comment: userComment ?? "",
    costs: costs.map((name) => inCents(summary[name])),
    vouchers: inAnyOrder(
      getAppliedVouchers(vouchers).map((voucher) => [
        textsOf(voucher, ["code", "name"]),
        inCents(voucher.appliedAmount),
      ]),
    ),
    parts: inAnyOrder(subOrders.map(partOf)),
  };
}

const partOf = ({ deliveryInfo, entries = [] }: CheckoutSubOrder) => [
  textsOf(deliveryInfo, ["deliveryTitle", "deliveryTimeText"]),
  // The days themselves are not shown, only whether they are known.
  (deliveryInfo?.deliveryTime ?? -1) >= 0,
  inAnyOrder(entries.map(goodsOf)),
];

function goodsOf({ product, ...entry }: CartEntry) {
  const { price } = product;
  const configured = product.configuredProduct ? product.configuredProductData : undefined;
  return [
    configured?.name || product.name,
    configured?.productNumber || product.articleNumber || product.code,
    configured?.summary ?? "",
    textsOf(product, ["color", "type", "dimensions"]),
    [entry.quantity, entry.packageBasedQuantity, entry.priceRowUnitBasedQuantity].map(inCents),
    [entry.totalPrice, price?.current, price?.old, product.pricePerSellingUnit].map(inCents),
  ];
}

/** A missing text looks like an empty one. */
const textsOf = <Name extends string>(record: Partial<Record<Name, unknown>> | undefined, names: Name[]) =>
  names.map((name) => String(record?.[name] ?? ""));

/** A missing amount looks like 0, and amounts that were added up in another order look the same. */
const inCents = (amount = 0) => Math.round(amount * 100);

const inAnyOrder = (list: unknown[]) => list.map((entry) => JSON.stringify(entry)).sort();
