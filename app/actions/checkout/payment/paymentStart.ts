/*
 * Places the order and keeps the mark of an open order in step with what is known about it. The
 * mark is set as the request goes out, and taken back only for an answer without an order code or
 * a refusal by the back end. After any other failure it stays, since the order may stand.
 */
import { explainedBy } from "@app/actions/checkout/explainedBy";
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { isRefusal } from "@app/api/createApiForEndpoint";
import { payment } from "@app/api/payment";
import type { PaymentStartAnswer } from "@core/checkout/PaymentStart";
import { readableFailure } from "@core/requests/outcome";
import { isOrderOpen, markOrderEnded, markOrderOpen } from "./openOrder";
import { explainedAsPayment, PAYMENT_FAILED } from "./paymentFailure";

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
    async send({ config, locale }) {
      // Must be read before the request: `onSend` sets the same mark, and would hide whether an
      // earlier order had left one.
      const wasOpen = isOrderOpen();
      // An earlier order may stand all the same.
      const markNotPlaced = () => !wasOpen && markOrderEnded();
      let isSent = false;
      function onSend() {
        isSent = true;
        markOrderOpen();
      }

      try {
        const answer = await payment(config).start(request, onSend);
        if (!answer.orderCode) markNotPlaced();
        return answer;
      } catch (reason) {
        if (isRefusal(readableFailure(reason, locale))) markNotPlaced();
        // Before `onSend` has run no order can have been placed, so the plain text for a failed
        // payment is right. Afterwards `explainedAsPayment` keeps that text for refusals.
        return isSent
          ? explainedAsPayment(config, locale)(reason)
          : explainedBy(locale, PAYMENT_FAILED)(reason);
      }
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
