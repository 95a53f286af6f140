import { type AppRequest, write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { payment } from "@app/api/payment";
import type { PaymentStartAnswer } from "@core/checkout/PaymentStart";
import { explainedAsPayment, markOrderOpen } from "./openOrder";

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
    send({ config, locale }) {
      markOrderOpen();
      return payment(config).start(request).catch(explainedAsPayment(locale));
    },
    failureShownBy: "caller",
  });
}

export function enableIntermediate(isEnabled: boolean) {
  return { type: actiontypes.ENABLE_INTERMEDIATE, data: isEnabled };
}

export function clearCreditCardData() {
  return { type: actiontypes.CLEAR_CREDITCARD_DATA };
}
