import { handleCheckoutError } from "@app/actions/checkout/checkoutErrors";
import { showError } from "@app/actions/showError";
import type { AppThunk } from "@app/reducer/reducers";
import type { PaymentStartAnswer } from "@core/checkout/PaymentStart";
import { osUtils } from "@core/device/osUtils";
import { environment } from "@core/environment";
import type { EnhancedHistory } from "@core/history/types";
import type { Locale } from "@core/locale/locale";
import type { Failure } from "@core/requests/outcome";

import { removeOrderCode, storeOrderCode } from "./orderCode";
import { PAYMENT_FAILED } from "./paymentFailure";
import { clearCreditCardData, enableIntermediate } from "./paymentStart";
import { inAppBrowser, isWebAddress, openProviderForm, redirectToWirecardPayment } from "./providerPage";

/** What the back end notes about the device that has ordered. */
export function createTrackingData(): string {
  return `native=${environment().isNative};os=${osUtils.name};version=${JSON.stringify(globalThis.VERSION ?? {})};`;
}

/** Orders that are final as soon as they are placed. */
export const needsNoProvider = (paymentCode: string) =>
  paymentCode === "coupon" || paymentCode === "oncollection" || paymentCode.includes("ondelivery");

/** Why an answer has no order, or none that can be paid. */
export const refusalOf = ({ messages }: PaymentStartAnswer, locale: Locale) =>
  messages?.[0]?.text || locale.getMessage(PAYMENT_FAILED);

/** Hands the customer on to wherever the answer to a payment start says. */
export function startPayment(
  answer: PaymentStartAnswer,
  paymentCode: string,
  history: EnhancedHistory,
): AppThunk {
  return (dispatch, getState) => {
    const { config, locale } = getState();
    const { orderCode, redirectUrl, htmlFragmentBody } = answer;

    function openIntermediatePage() {
      dispatch(enableIntermediate(true));
      history.push("/checkout/intermediate");
    }

    const redirectToSofortPayment = (fragment: string) =>
      inAppBrowser() ? openProviderForm(config, fragment) : openIntermediatePage();

    if (orderCode) {
      storeOrderCode(orderCode);
      // The card form is made of the answer, which must stay.
      if (paymentCode === "creditcards") return openIntermediatePage();
      dispatch(clearCreditCardData());
      if (redirectUrl && isWebAddress(redirectUrl)) return redirectToWirecardPayment(config, redirectUrl);
      if (needsNoProvider(paymentCode)) return history.push("/checkout/close");
      if (htmlFragmentBody) return redirectToSofortPayment(htmlFragmentBody);
    }

    dispatch(displayMessageAndRedirect(refusalOf(answer, locale), (path) => history.push(path)));
  };
}

/** Back to the payment step, and that first: a page that still counts as shown would miss the payment. */
export function displayMessageAndRedirect(
  message: string | undefined,
  redirect: (path: string) => void,
): AppThunk {
  return (dispatch) => {
    redirect("/checkout/payment");
    dispatch(resetPayment());
    showError("error.title.default", message);
  };
}

/** Tells why the payment was not started, and returns where to go on. */
export function handlePaymentError(failure: Failure): AppThunk<string> {
  return (dispatch) => {
    dispatch(resetPayment());
    return dispatch(handleCheckoutError(failure));
  };
}

/** After a failure nothing of the attempt is left. */
function resetPayment(): AppThunk {
  return (dispatch) => {
    removeOrderCode();
    dispatch(clearCreditCardData());
  };
}
