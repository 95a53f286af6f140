import type { PaymentStartAnswer, PaymentStatusAnswer } from "@core/checkout/PaymentStart";
import { brands } from "@sandbox/data/brands";
import { findPaymentMode } from "@sandbox/data/paymentModes";
import { formatAmount } from "@sandbox/data/prices";
import { paymentPageAddress } from "@sandbox/outside/paymentPage";
import { checkoutRefusals } from "@sandbox/texts/checkoutAnswers";
import { textFor } from "@sandbox/texts/text";
import { isEqual } from "es-toolkit";
import { refuse } from "./baskets";
import { type Call, type Family, text } from "./endpoints";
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
import { redirectAnswer } from "./rawAnswers";
import { completeCheckout, refuseBelowMinimum } from "./storedCheckout";

export const payments: Family = ({ v1, plain }) => {
  v1.post<PaymentStartAnswer>("/payment/start", start);

  v1.post<PaymentStatusAnswer>("/payment/status", (call) => {
    const code = text(call.body.orderCode);
    const payment = code ? paymentBook(call.shop).get(code) : latestPayment(call);
    if (!payment || !isOwnPayment(call, payment)) refuse(checkoutRefusals.noPayment);
    return { order: orderRecord(payment.order) };
  });

  // Where a provider's page says how a payment has ended.
  plain.post("/payment/report/:orderCode", ({ shop, params, body: { ending } }) => {
    const payment = paymentBook(shop).get(params.orderCode ?? "");
    if (!payment) throw notFound(`payment ${params.orderCode}`);
    endPayment(shop, payment, ending === "paid" || ending === "refused" ? ending : "cancelled");
    return redirectAnswer(payment.returnUrl);
  });
};

function start(call: Call): PaymentStartAnswer {
  refuseBelowMinimum(call);
  const { priced, deliveryAddress, ...details } = completeCheckout(call);
  if (priced.shipments.some(({ way, store }) => way === "pickup" && !store)) {
    return { messages: [{ text: textFor(call.country, checkoutRefusals.storeMissing) }] };
  }

  const order = newOrder(call, nextOrderNumber(call.shop), priced, {
    ...details,
    deliveryAddress: isEqual(deliveryAddress, details.paymentAddress) ? undefined : deliveryAddress,
  });
  const payment = openPayment(call, order, text(call.body.successUrl));
  return { orderCode: order.code, ...wayOn(call, payment) };
}

/** How the payment goes on, by its mode. */
function wayOn({ shop }: Call, payment: Payment): PaymentStartAnswer {
  switch (payment.order.paymentCode) {
    case "coupon":
      endPayment(shop, payment, "paid");
      return {};
    case "ondelivery":
    case "oncollection":
      endPayment(shop, payment, "due");
      return {};
    default:
      return { redirectUrl: providerPageOf(payment) };
  }
}

export function providerPageOf({ order }: Payment): string {
  const { code, country, brand, paymentCode, costs } = order;
  const name = findPaymentMode(paymentCode)?.name;
  return paymentPageAddress({
    order: code,
    country,
    merchant: brands[brand].name,
    method: name ? textFor(country, name) : paymentCode,
    amount: formatAmount(country, costs.grandTotalPrice),
  });
}
