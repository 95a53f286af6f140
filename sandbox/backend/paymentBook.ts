import { basketsOf, emptyBasket, type Shopper, type StoredBasket } from "./baskets";
import type { Call } from "./endpoints";
import { memory, shopMemory } from "./memory";
import { orderBook, type StoredOrder } from "./orderBook";
import { sendConfirmation } from "./orderMail";
import type { Shop } from "./shop";

/** An order on its way into the order book. It gets there only when its payment has ended well. */
export interface Payment {
  order: StoredOrder;
  shopper: Shopper;
  /** Where the provider sends the customer afterwards. */
  returnUrl: string;
  /** Where that is another place when nothing was paid. */
  failureUrl?: string;
  /** None while it is open. */
  ending?: PaymentEnding;
}

/** "due": nothing is paid before the goods are handed over. */
export type PaymentEnding = "paid" | "due" | "refused" | "cancelled";

/** By the number of the order. */
export const paymentBook = shopMemory(() => new Map<string, Payment>());

/** The payment that a cart is in, or that has left it empty. */
const latestOf = memory((_cart: StoredBasket): { payment?: Payment } => ({}));

/** A cart is paid once: what was started for it before can no longer be paid. */
export function openPayment(
  { shop, brand, country, visitor, customer }: Call,
  order: StoredOrder,
  returnUrl: string,
) {
  const shopper = { brand, country, visitor, customer };
  const latest = latestOf(basketsOf(shopper).cart);
  if (latest.payment) endPayment(shop, latest.payment, "cancelled");
  latest.payment = { order, shopper, returnUrl };
  paymentBook(shop).set(order.code, latest.payment);
  return latest.payment;
}

/** A payment ends once, however often a provider reports it. */
export function endPayment(shop: Shop, payment: Payment, ending: PaymentEnding) {
  if (payment.ending) return;
  payment.ending = ending;
  const { order, shopper } = payment;
  if (ending === "refused") {
    order.unsuccessfulPaymentAttempts.push({
      payment: order.paymentCode,
      errorMessage: "error.message.paymentRefused",
    });
  }
  if (ending === "refused" || ending === "cancelled") return;

  if (ending === "paid") order.paymentStatus = "PAID";
  else order.orderStatus = "ON_VALIDATION";
  orderBook(shop).push(order);
  sendConfirmation(shop, order);
  const cart = emptyBasket("cart");
  basketsOf(shopper).cart = cart;
  latestOf(cart).payment = payment;
}

/** For whoever has come back without the order's number; an order is forgotten once they shop on. */
export function latestPayment(call: Call): Payment | undefined {
  const { cart } = basketsOf(call);
  const { payment } = latestOf(cart);
  const isOrdered = payment?.ending === "paid" || payment?.ending === "due";
  return isOrdered && cart.positions.length > 0 ? undefined : payment;
}

export function isOwnPayment({ visitor, customer }: Call, { shopper }: Payment): boolean {
  return shopper.visitor === visitor || (customer !== undefined && shopper.customer === customer);
}
