/*
 * Decides which papers a suborder has, under which address each is found, and writes them as PDFs
 * on demand. `documentKindsOf` is the one rule for what exists: it limits both the papers listed
 * elsewhere and the files that `subOrderFile` hands out. A confirmation can cover the whole order,
 * whereas a file asked for by name covers one suborder. Both go through `writeDocument`, which
 * works from the stored prices.
 */
import { createHmac, randomUUID } from "node:crypto";
import { streetLine } from "@core/stores/addressTexts";
import { brands } from "@sandbox/data/brands";
import { localeOf } from "@sandbox/data/countries";
import { formatAmount } from "@sandbox/data/prices";
import { type PdfBlock, writePdf } from "@sandbox/media/pdf";
import { orderMailTexts } from "@sandbox/texts/baskets";
import { orderTexts } from "@sandbox/texts/orderRecords";
import { type Text, textFor } from "@sandbox/texts/text";
import type { Call } from "./endpoints";
import { shopMemory } from "./memory";
import { isHandedOver, type StoredOrder, type StoredSubOrder } from "./orderBook";
import type { Shop } from "./shop";
import { subOrderCosts } from "./subOrderCosts";

export type DocumentKind = keyof typeof orderTexts.documents;

const secret = shopMemory(() => randomUUID());

/** The invoice is written when the goods are handed over. */
export function documentKindsOf(order: StoredOrder, subOrder: StoredSubOrder): DocumentKind[] {
  // A cash sale has a receipt and nothing else, whatever has happened to its suborder since.
  if (order.isCashSale) return ["receipt"];
  return isHandedOver(order, subOrder) ? ["confirmation", "invoice"] : ["confirmation"];
}

export function documentAddress(
  call: Call,
  order: StoredOrder,
  subOrder: StoredSubOrder,
  kind: DocumentKind,
) {
  return `${call.origin}/medias/orders/${documentKey(call.shop, order)}/${subOrder.code}/${kind}.pdf`;
}

/**
 * The same shop and order give the same key as long as the shop's secret stays the same; a new
 * secret changes the addresses of all its documents. Order numbers simply count up, so the key
 * cannot be worked out from the number alone. It is cut to 24 hexadecimal digits, which is 96
 * bits.
 */
export const documentKey = (shop: Shop, { code }: StoredOrder) =>
  createHmac("sha256", secret(shop)).update(code).digest("hex").slice(0, 24);

/** One of the papers that a suborder has, by the name of its file. */
export function subOrderFile(order: StoredOrder, subOrder: StoredSubOrder, file: string): Buffer | undefined {
  // Comparing with the kinds that exist now means that `invoice.pdf` gives undefined until the
  // goods are handed over, as does any unknown name.
  const kind = documentKindsOf(order, subOrder).find((kind) => file === `${kind}.pdf`);
  return kind && writeDocument(order, kind, [subOrder]);
}

export const confirmationFile = (order: StoredOrder) => writeDocument(order, "confirmation", order.subOrders);

function writeDocument(order: StoredOrder, kind: DocumentKind, subOrders: StoredSubOrder[]): Buffer {
  const { country, paymentAddress: address } = order;
  const date = order.placedAt.toLocaleDateString(localeOf(country), { dateStyle: "long" });
  const buyer = [
    `${address.firstname} ${address.lastname}`,
    streetLine(address),
    `${address.postalcode} ${address.town}`,
  ];
  // The buyer is left out of a cash sale, which was made under no name.
  return writePdf(`${textFor(country, orderTexts.documents[kind])} ${order.code}`, [
    { text: `${brands[order.brand].name}, ${date}` },
    ...(order.isCashSale ? [] : [{ text: buyer.join(", ") }]),
    ...subOrders.flatMap((subOrder) => goodsAndCosts(order, subOrder)),
  ]);
}

function goodsAndCosts(order: StoredOrder, subOrder: StoredSubOrder): PdfBlock[] {
  const { country } = order;
  const say = (text: Text) => textFor(country, text);
  const row = (label: string, amount: number): [string, string] => [label, formatAmount(country, amount)];
  const costs = subOrderCosts(order, subOrder);
  // Charges of 0 get no row. The voucher amount is held as a positive number, so it is tested
  // separately and printed with a minus.
  const charges = (["deliveryCost", "assemblyCost", "paymentCost"] as const).filter(
    (name) => costs[name] > 0,
  );
  return [
    { heading: `${say(orderMailTexts.subOrder)} ${subOrder.code}` },
    {
      rows: [
        ...subOrder.lines.map((line) => row(`${line.pieces} × ${say(line.product.name)}`, line.totalPrice)),
        ...charges.map((name) => row(say(orderMailTexts[name]), costs[name])),
        ...(costs.vouchers > 0 ? [row(say(orderTexts.voucher), -costs.vouchers)] : []),
        row(say(orderMailTexts.total), costs.total),
        row(say(orderTexts.taxIncluded), costs.tax),
      ],
    },
  ];
}
