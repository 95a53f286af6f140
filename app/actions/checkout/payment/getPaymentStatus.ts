import { explainedBy } from "@app/actions/checkout/explainedBy";
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { payment } from "@app/api/payment";
import type { PaymentStatusRequest } from "@core/checkout/PaymentStart";
import type { Locale } from "@core/locale/locale";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import { readableFailure } from "@core/requests/outcome";

const PAYMENT_FAILED = "error.message.paymentFailed";

/** Succeeds only with an order for which the customer has nothing left to do. */
export function getPaymentStatus(request: PaymentStatusRequest): AppRequest<{ order: CheckoutOrder }> {
  return read({
    type: actiontypes.REQUEST_PAYMENT_STATUS,
    async send({ config, locale }) {
      const { order } = await payment(config).getPaymentStatus(request).catch(statusUnknown(locale));
      if (order?.code && isSettled(order)) return { order };
      throw { errors: [{ message: locale.getMessage(reasonOf(order)) }] };
    },
  });
}

const is = (status: string | undefined, ...wanted: string[]) => wanted.includes(status?.toLowerCase() ?? "");

const isSettled = ({ paymentStatus, orderStatus }: CheckoutOrder) =>
  is(paymentStatus, "paid") || is(orderStatus, "cancelled", "on_validation");

/** The message code of the first attempt that has failed with the order's payment mode. */
function reasonOf(order?: CheckoutOrder): string {
  if (!order || !is(order.paymentStatus, "notpaid")) return PAYMENT_FAILED;
  const paymentCode = order.paymentInfo?.paymentCode?.toLowerCase() ?? "";
  const attempt = order.unsuccessfulPaymentAttempts?.find(({ payment }) => is(payment, paymentCode));
  return attempt?.errorMessage || PAYMENT_FAILED;
}

/** A request that did not get through says nothing about the payment, so it is not told as a failed one. */
const statusUnknown =
  (locale: Locale) =>
  (reason: unknown): never => {
    const failure = readableFailure(reason, locale);
    if (!failure.message) return explainedBy(locale, PAYMENT_FAILED)(reason);
    throw { ...failure, errors: [...failure.errors, { message: `(${failure.message})` }] };
  };
