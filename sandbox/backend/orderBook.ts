import type { AddressRecord } from "@core/account/types";
import type { Costs } from "@core/basket/Basket";
import type { CheckoutOrder, PaymentAttempt } from "@core/order/CheckoutOrder";
import type { Brand } from "@sandbox/data/brands";
import type { CountryCode } from "@sandbox/data/countries";
import type { Customer } from "@sandbox/data/customers";
import type { PastGoods, SubOrderStatus } from "@sandbox/data/pastPurchases";
import type { Product } from "@sandbox/data/products";
import type { Store } from "@sandbox/data/stores";
import type { Line, PricedBasket, Shipment } from "./basketPrices";
import { entryRecord, subOrderRecord } from "./basketRecord";
import type { Call } from "./endpoints";
import { shopMemory } from "./memory";
import type { Shop } from "./shop";
import { storeRecord } from "./storeRecord";

/** An order with the prices of its day. Every answer about orders is derived from it. */
export interface StoredOrder {
  code: string;
  /** Ordered in the shop, reserved there, or bought in a store. */
  kind: "online" | "reservation" | "store";
  brand: Brand;
  country: CountryCode;
  placedAt: Date;
  /** A guest's order has none, until they register with it. */
  customer?: Customer;
  paymentAddress: AddressRecord;
  /** Where it is not the payment address. */
  deliveryAddress?: AddressRecord;
  comment?: string;
  /** Of a purchase in a store: where, from whom, and whether it was carried out at once under no name. */
  soldIn?: Store;
  seller?: string;
  isCashSale?: boolean;
  /** Of the payment mode. */
  paymentCode: string;
  paymentStatus: "PAID" | "NOTPAID";
  orderStatus: "CREATED" | "ON_VALIDATION" | "CANCELLED" | "ERROR";
  unsuccessfulPaymentAttempts: PaymentAttempt[];
  subOrders: StoredSubOrder[];
  costs: Required<Costs>;
}

export interface StoredSubOrder extends Shipment {
  code: string;
  /** What has happened to it so far, the latest last. */
  steps: { status: SubOrderStatus; at: Date }[];
  /** Where it is not that of the order. */
  deliveryAddress?: AddressRecord;
  lines: OrderLine[];
}

export interface OrderLine extends Line, Pick<PastGoods, "later"> {
  /** An accessory of this product; or, where that is no line of the suborder, one of the parts it is sold in. */
  partOf?: Product;
  /** Ordered in a store from a maker's catalogue. */
  isFromCatalogue?: boolean;
  /** Ahead of the rest of its suborder. */
  hasArrived?: boolean;
}

type Buyer = Pick<Call, "brand" | "country" | "customer">;

/** What the basket does not tell. An order is online, of this moment and not yet paid, unless it says otherwise. */
export type OrderDetails = Pick<StoredOrder, "paymentAddress" | "paymentCode"> &
  Partial<Omit<StoredOrder, "code" | "brand" | "country" | "subOrders" | "costs">>;

/** The orders placed since the shop opened, the oldest first. `ordersOf` adds the samples of the past. */
export const orderBook = shopMemory((): StoredOrder[] => []);

const numbers = shopMemory(() => ({ next: 4711000001 }));

export const nextOrderNumber = (shop: Shop) => numbers(shop).next++;

/** Writes a priced basket into the book. It neither empties the basket nor sends the confirmation. */
export function placeOrder(call: Buyer & Pick<Call, "shop">, basket: PricedBasket, details: OrderDetails) {
  const order = newOrder(call, nextOrderNumber(call.shop), basket, details);
  orderBook(call.shop).push(order);
  return order;
}

export function newOrder(
  { brand, country, customer }: Buyer,
  number: number,
  { shipments, costs }: PricedBasket,
  { kind = "online", placedAt = new Date(), ...details }: OrderDetails,
): StoredOrder {
  const code = `${kind === "reservation" ? "R" : ""}${number}`;
  return {
    code,
    kind,
    brand,
    country,
    placedAt,
    customer,
    paymentStatus: "NOTPAID",
    orderStatus: "CREATED",
    unsuccessfulPaymentAttempts: [],
    ...details,
    subOrders: shipments.map((shipment, index) => ({
      ...shipment,
      code: `${code}-${index + 1}`,
      steps: [{ status: "ordered", at: placedAt }],
    })),
    costs: { ...costs, vouchers: costs.vouchers.filter(({ voucherApplied }) => voucherApplied) },
  };
}

export const findOrder = (shop: Shop, typed: string) => findAmong(orderBook(shop), typed);

/** By its own number or by that of one of its suborders. */
export function findAmong(orders: StoredOrder[], typed: string): StoredOrder | undefined {
  const number = typed.trim().toUpperCase();
  return orders.find((order) => [order, ...order.subOrders].some(({ code }) => code === number));
}

/** A cancelled order takes all its suborders with it. */
export function statusOf(order: StoredOrder, { steps }: StoredSubOrder): SubOrderStatus {
  return order.orderStatus === "CANCELLED" ? "cancelled" : (steps.at(-1)?.status ?? "ordered");
}

export const isHandedOver = (order: StoredOrder, subOrder: StoredSubOrder) =>
  ["delivered", "pickedup"].includes(statusOf(order, subOrder));

/** An order as the payment status and a placed reservation answer it. */
export function orderRecord(order: StoredOrder): CheckoutOrder {
  const { code, country, subOrders, costs } = order;
  const store = order.kind === "reservation" ? subOrders[0]?.store : undefined;
  return {
    code,
    ...costs,
    totalPrice: costs.grandTotalPrice,
    entries: subOrders.flatMap(({ lines }) => lines.map((line) => entryRecord(country, line))),
    subOrders: subOrders.map((subOrder) => subOrderRecord(country, subOrder.code, subOrder)),
    selectedStore: store && storeRecord(store),
    paymentAddress: order.paymentAddress,
    paymentInfo: { paymentCode: order.paymentCode },
    paymentStatus: order.paymentStatus,
    orderStatus: order.orderStatus,
    unsuccessfulPaymentAttempts: order.unsuccessfulPaymentAttempts,
  };
}
