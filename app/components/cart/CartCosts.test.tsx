/*
 * Checks the cost lines as the customer reads them, and beside them the voucher rules that the
 * checkout relies on: when vouchers pay for everything, and which codes ask for a PIN or a bonus
 * card. Only the first test renders; the other two call the functions directly.
 */
import { showInShop } from "@app/testing/showInShop";
import { isBonusCardRequired, isPinRequired } from "@app/utils/voucherutils";
import { convertVoucherData, type Voucher } from "@core/basket/Voucher";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { CartCosts } from "./CartCosts";

/**
 * The keys carry the prefix "mobile." that the component leaves out: it asks for "cart.total".
 */
const messages = {
  "mobile.cart.total": "total",
  "mobile.cart.subTotal": "subTotal",
  "mobile.cart.assemblyCosts": "assemblyCosts",
  "mobile.cart.paymentCosts": "paymentCosts",
  "mobile.cart.taxes": "taxes",
  "mobile.coupon.fallbacktext": "fallbacktext",
};
/**
 * The two amounts differ in sign on purpose: 20 and -5 must both be shown as deductions, "-20,-"
 * and "-5,-".
 */
const voucher: Voucher = { code: "V", type: "VOUCHER", voucherApplied: true, appliedAmount: 20 };
const coupon: Voucher = { ...voucher, code: "C", type: "COUPON", appliedAmount: -5 };

// An empty cart still shows total, subtotal and taxes as zero. In the full cart the delivery cost
// of 0 gets no line, while the payment cost of -5 does. Voucher "L" is not applied and drops out,
// the coupon without a name falls back to a message, and the tag in "<b>Spring" stays visible as
// text.
it.each([
  [{}, ["total 0,-", "subTotal 0,-", "taxes 0,-"]],
  [
    {
      grandTotalPrice: 79.9,
      subTotal: 99.9,
      deliveryCost: 0,
      assemblyCost: 10,
      paymentCost: -5,
      totalTax: 13.32,
      vouchers: [{ ...voucher, name: "<b>Spring" }, { ...voucher, code: "L", voucherApplied: false }, coupon],
    },
    [
      "total 79,90",
      "subTotal 99,90",
      "assemblyCosts 10,-",
      "paymentCosts -5,-",
      "<b>Spring -20,-",
      "fallbacktext -5,-",
      "taxes 13,32",
    ],
  ],
])("lists the costs that arise and the vouchers that apply (%#)", (cart, expected) => {
  const { page } = showInShop(<CartCosts cart={cart} />, { messages });
  const lines = [...page.querySelectorAll(".cartcosts__item")].map(({ textContent }) => textContent);
  expect(lines).toEqual(expected);
});

// A total of zero counts as paid by vouchers only if there are vouchers, and the total may also
// come from the mini cart. In the last row 5 remains to be paid and the overflow sits on a
// voucher, not on the coupon, so neither flag is set.
it.each([
  [{ grandTotalPrice: 0, vouchers: [voucher] }, true, false],
  [{ grandTotalPrice: 0 }, false, false],
  [{ miniCart: { grandTotalPrice: 0 }, vouchers: [{ ...coupon, overflowAmount: 2 }] }, true, true],
  [{ grandTotalPrice: 5, vouchers: [{ ...voucher, overflowAmount: 2 }, coupon] }, false, false],
])("tells the checkout whether vouchers pay for everything (%#)", (record, isGrandTotalZero, hasOverflow) => {
  expect(convertVoucherData(record)).toMatchObject({
    isGrandTotalZero,
    hasCouponAmountOverflow: hasOverflow,
  });
});

it("asks for a PIN or a card by the country's patterns, and without them for nothing", () => {
  const config = testConfig({ pinCouponPattern: "^..(PB|VK)\\d+$", bcCouponPattern: "^..PB\\d+$" });
  const needs = (code: string, country = config) => [
    isBonusCardRequired(country, code),
    isPinRequired(country, code),
  ];
  // "ABPB1" fits both patterns, "ABVK1" only the one for the PIN.
  expect([needs("ABPB1"), needs("ABVK1"), needs("ABPB1", testConfig())]).toEqual([
    [true, true],
    [false, true],
    [false, false],
  ]);
});
