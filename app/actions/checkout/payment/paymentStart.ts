import { explainedBy } from "@app/actions/checkout/explainedBy";
import { type AppRequest, write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { payment } from "@app/api/payment";
import type { PaymentStartAnswer } from "@core/checkout/PaymentStart";

/** Places the order. However its payment ends, the provider sends the customer back to `closeUrl`. */
export function paymentStart(closeUrl: string, trackData = ""): AppRequest<PaymentStartAnswer> {
  const request = {
    successUrl: closeUrl,
    cancelUrl: closeUrl,
    failureUrl: closeUrl,
    redirectUrl: closeUrl,
    waitForCompletion: false,
    trackData,
  };
  return write({
    type: actiontypes.REQUEST_PAYMENT_START,
    send: ({ config, locale }) =>
      payment(config).start(request).catch(explainedBy(locale, "error.message.paymentFailed")),
    failureShownBy: "caller",
  });
}

export function enableIntermediate(isEnabled: boolean) {
  return { type: actiontypes.ENABLE_INTERMEDIATE, data: isEnabled };
}

export function clearCreditCardData() {
  return { type: actiontypes.CLEAR_CREDITCARD_DATA };
}
