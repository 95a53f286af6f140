import type { AddressRecord } from "@core/account/types";
import type { Costs } from "@core/basket/Basket";
import type { CheckoutOrder, PaymentAttempt } from "@core/order/CheckoutOrder";
import type { Brand } from "@sandbox/data/brands";
import type { CountryCode } from "@sandbox/data/countries";
import type { Customer } from "@sandbox/data/customers";
import type { PricedBasket, Shipment } from "./basketPrices";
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
}

export type SubOrderStatus =
  "ordered" | "inpreparation" | "shipped" | "delivered" | "readytopickup" | "pickedup" | "cancelled";

/** What the basket does not tell. An order is online, of this moment and not yet paid, unless it says otherwise. */
export type OrderDetails = Pick<StoredOrder, "paymentAddress" | "paymentCode"> &
  Partial<Omit<StoredOrder, "code" | "brand" | "country" | "subOrders" | "costs">>;

/** All orders of the shop, in the order in which they were written down. */
export const orderBook = shopMemory((): StoredOrder[] => []);

const FIRST_NUMBER = 4711000001;

/** Writes a priced basket into the book. It neither empties the basket nor sends the confirmation. */
export function placeOrder(
  { shop, brand, country, customer }: Pick<Call, "shop" | "brand" | "country" | "customer">,
  { shipments, costs }: PricedBasket,
  { kind = "online", placedAt = new Date(), ...details }: OrderDetails,
): StoredOrder {
  const book = orderBook(shop);
  const code = `${kind === "reservation" ? "R" : ""}${FIRST_NUMBER + book.length}`;
  const order: StoredOrder = {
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
  book.push(order);
  return order;
}

/** By its own number or by that of one of its suborders. */
export function findOrder(shop: Shop, typed: string): StoredOrder | undefined {
  const number = typed.trim().toUpperCase();
  return orderBook(shop).find((order) => [order, ...order.subOrders].some(({ code }) => code === number));
}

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
