/*
 * Takes a checkout from its last checks to an order with a payment, and later tells how that
 * payment stands. Starting runs the checks first, then writes the order, opens its payment and
 * lets the payment mode decide what the browser does next. Some modes end the payment at once; the
 * others send the customer to a page, whose report comes back through the plain route and ends it.
 * The payment book of the shop is the state that these routes share.
 */
import type { PaymentStartAnswer, PaymentStatusAnswer } from "@core/checkout/PaymentStart";
import { paymentPageAddress, paymentPageForm } from "@sandbox/outside/payment/paymentPage";
import { checkoutRefusals } from "@sandbox/texts/checkoutAnswers";
import { providerRefusals } from "@sandbox/texts/paymentProviders";
import { textFor } from "@sandbox/texts/text";
import { isEqual } from "es-toolkit";
import { refuse } from "./baskets";
import { type Call, type Family, text } from "./endpoints";
import { refuseInstrument } from "./expressWallet";
import { notFound } from "./failures";
import { newOrder, nextOrderNumber, orderRecord } from "./orderBook";
import {
  endPayment,
  isOwnPayment,
  latestPayment,
  openPayment,
  type Payment,
  paymentBook,
} from "./paymentBook";
import { detailsOf, isPrepared, openCardForm } from "./paymentProviders";
import { redirectAnswer } from "./rawAnswers";
import { completeCheckout, refuseBelowMinimum } from "./storedCheckout";

export const payments: Family = ({ v1, plain }) => {
  v1.post<PaymentStartAnswer>("/payment/start", start);

  v1.post<PaymentStatusAnswer>("/payment/status", (call) => {
    const code = text(call.body.orderCode);
    // With an order code the book is asked for that payment; without one the latest payment of
    // this call is taken.
    const payment = code ? paymentBook(call.shop).get(code) : latestPayment(call);
    // A payment that belongs to someone else gets the same refusal as one that doesn't exist.
    if (!payment || !isOwnPayment(call, payment)) refuse(checkoutRefusals.noPayment);
    return { order: orderRecord(payment.order) };
  });

  // Where a provider's page says how a payment has ended.
  plain.post("/payment/report/:orderCode", ({ shop, params, body: { ending } }) => {
    const payment = paymentBook(shop).get(params.orderCode ?? "");
    if (!payment) throw notFound(`payment ${params.orderCode}`);
    // Whatever is neither "paid" nor "refused", a missing ending included, counts as cancelled.
    endPayment(shop, payment, ending === "paid" || ending === "refused" ? ending : "cancelled");
    // Read after endPayment, so the new ending counts. Without a failureUrl an unpaid payment also
    // leads to returnUrl.
    return redirectAnswer((payment.ending !== "paid" && payment.failureUrl) || payment.returnUrl);
  });
};

/**
 * All checks come before newOrder, so a checkout that is turned down uses up no order number.
 */
function start(call: Call): PaymentStartAnswer {
  refuseBelowMinimum(call);
  const { priced, deliveryAddress, ...details } = completeCheckout(call);
  if (priced.shipments.some(({ way, store }) => way === "pickup" && !store)) {
    return { messages: [{ text: textFor(call.country, checkoutRefusals.storeMissing) }] };
  }

  if (details.paymentCode === "amazonpay") refuseInstrument(call);
  if (!isPrepared(call, details.paymentCode)) {
    return { messages: [{ text: textFor(call.country, providerRefusals.notPrepared) }] };
  }

  // A delivery address equal to the payment address is left out, so an order has one only where
  // the two differ.
  const order = newOrder(call, nextOrderNumber(call.shop), priced, {
    ...details,
    deliveryAddress: isEqual(deliveryAddress, details.paymentAddress) ? undefined : deliveryAddress,
  });
  const payment = openPayment(call, order, text(call.body.successUrl));
  return { orderCode: order.code, ...wayOn(call, payment) };
}

/** How the payment goes on, by its mode. */
function wayOn({ shop }: Call, payment: Payment): PaymentStartAnswer {
  // Coupons are paid on the spot, while invoice, ondelivery and oncollection become due. The
  // remaining modes end nothing here. A mode without a case of its own, such as amazonpay, gets
  // the payment page.
  switch (payment.order.paymentCode) {
    case "coupon":
      endPayment(shop, payment, "paid");
      return {};
    case "invoice":
      // The shop expects a provider's page; there is nothing to do on one.
      endPayment(shop, payment, "due");
      return { redirectUrl: payment.returnUrl };
    case "ondelivery":
    case "oncollection":
      endPayment(shop, payment, "due");
      return {};
    case "sofort":
      return { htmlFragmentBody: paymentPageForm(detailsOf(payment.order)) };
    case "creditcards":
      return { redirectUrl: openCardForm(payment) };
    default:
      return { redirectUrl: paymentPageAddress(detailsOf(payment.order)) };
  }
}
