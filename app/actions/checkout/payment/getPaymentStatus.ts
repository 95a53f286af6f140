import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { payment } from "@app/api/payment";
import type { PaymentStatusRequest } from "@core/checkout/PaymentStart";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import { valueAt } from "@core/values/valueAt";
import { markOrderEnded } from "./openOrder";
import { removeOrderCode, storeSettledOrderCode } from "./orderCode";
import { explainedAsPayment, PAYMENT_FAILED } from "./paymentFailure";

/** Succeeds only with an order for which the customer has nothing left to do. */
export function getPaymentStatus(request: PaymentStatusRequest): AppRequest<{ order: CheckoutOrder }> {
  return read({
    type: actiontypes.REQUEST_PAYMENT_STATUS,
    async send({ config, locale }) {
      const { order } = await payment(config)
        .getPaymentStatus(request)
        .catch((reason) => {
          // It still counts as open: the session may have ended meanwhile, and a new one knows no order that was paid.
          if (valueAt(reason, "errors.0")) removeOrderCode();
          return explainedAsPayment(config, locale)(reason);
        });
      if (order) forgetOrder();
      if (order?.code && isSettled(order)) {
        storeSettledOrderCode(order.code);
        return { order };
      }
      throw { errors: [{ message: locale.getMessage(reasonOf(order)) }] };
    },
  });
}

/** Only on the back end's own word: after a reload, or an answer that says nothing, the order may still stand. */
function forgetOrder() {
  removeOrderCode();
  markOrderEnded();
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
