/*
 * Composes the plain text mail that confirms an order or a reservation, and passes it to
 * `sendMail`. The text is built as a list of paragraphs, each a list of lines: greeting, thanks,
 * one paragraph of goods for each suborder, the costs and the brand. Everything is written in the
 * language and number format of the order's country, not of whoever triggers the mail.
 */
import { brands } from "@sandbox/data/brands";
import { localeOf } from "@sandbox/data/countries";
import { formatAmount } from "@sandbox/data/prices";
import { orderMailTexts as texts } from "@sandbox/texts/baskets";
import { type Text, textFor } from "@sandbox/texts/text";
import { subOrderRecord } from "./basketRecord";
import { sendMail } from "./mail";
import type { StoredOrder, StoredSubOrder } from "./orderBook";
import type { Shop } from "./shop";

/** Tells the customer what they have ordered or reserved, with the numbers by which they can ask for it. */
export function sendConfirmation(shop: Shop, order: StoredOrder) {
  // The payment address comes first; the customer's own email is used only where that address has
  // none, and a guest without either leaves it empty.
  const { email = order.customer?.email ?? "", firstname, lastname } = order.paymentAddress;
  const say = (text: Text) => textFor(order.country, text);
  const { subject, thanks } = order.kind === "reservation" ? texts.reservation : texts.online;
  const paragraphs = [
    [`${say(texts.greeting)} ${firstname} ${lastname},`],
    [say(thanks)],
    ...order.subOrders.map((subOrder) => goodsOf(order, subOrder)),
    costsOf(order),
    [brands[order.brand].name],
  ];
  sendMail(shop, {
    to: email,
    subject: `${say(subject)} ${order.code}`,
    text: paragraphs.map((lines) => lines.join("\n")).join("\n\n"),
  });
}

function goodsOf({ country }: StoredOrder, subOrder: StoredSubOrder): string[] {
  // Goods are read from the same record that `orderRecord` answers with, so mail and answer agree
  // on names and quantities.
  const { code, entries = [], deliveryInfo = {} } = subOrderRecord(country, subOrder.code, subOrder);
  return [
    `${textFor(country, texts.subOrder)} ${code}: ${deliveryInfo.deliveryTitle}, ${deliveryInfo.deliveryTimeText}`,
    ...entries.map(({ product, quantity, totalPrice }) => {
      const amount = `${quantity.toLocaleString(localeOf(country))} ${product.sellingUnit ?? "×"}`;
      // A configured product goes by the name of its configuration.
      const name = product.configuredProductData?.name ?? product.name;
      return `${amount} ${name}: ${formatAmount(country, totalPrice)}`;
    }),
  ];
}

function costsOf({ country, costs }: StoredOrder): string[] {
  const line = (label: string, amount: number) => `${label}: ${formatAmount(country, amount)}`;
  const arisen = (["subTotal", "deliveryCost", "assemblyCost", "paymentCost"] as const).filter(
    (cost) => costs[cost] > 0,
  );
  // Vouchers are taken off, so they appear with a minus, by code where they have no name. The
  // total is printed even when it is 0.
  return [
    ...arisen.map((cost) => line(textFor(country, texts[cost]), costs[cost])),
    ...costs.vouchers.map(({ name, code, appliedAmount }) => line(name ?? code, -appliedAmount)),
    line(textFor(country, texts.total), costs.grandTotalPrice),
  ];
}
