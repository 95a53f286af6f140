/*
 * Takes the customer from a placed order to the wallet's page, and settles where to go on if that
 * fails. A start that can be paid stores its order code and leaves the shop; any other gives up
 * and leads to the cart. The two functions for failures navigate nowhere themselves: they return a
 * path, which the caller has to push.
 */
import { logoutAmazonPay } from "@app/actions/checkout/amazonPay";
import { handleCheckoutError } from "@app/actions/checkout/checkoutErrors";
import { showError } from "@app/actions/showError";
import type { AppThunk } from "@app/reducer/reducers";
import { setInvalidAmazonPaymentOptionStorageItem } from "@app/utils/amazonPayStorage";
import { parseUrlQuery } from "@app/utils/linkutils";
import type { PaymentStartAnswer } from "@core/checkout/PaymentStart";
import type { EnhancedHistory } from "@core/history/types";
import type { Failure } from "@core/requests/outcome";
import { storage } from "@core/storage/storage";
import { replaceQueryParam } from "@core/urls/queryParams";
import { removeOrderCode, storeOrderCode } from "./orderCode";
import { isWebAddress } from "./providerPage";

const INTERACTIONCODE_TRY_OTHER_ACCOUNT = "TRY_OTHER_ACCOUNT";
const INTERACTIONCODE_TRY_OTHER_NETWORK = "TRY_OTHER_NETWORK";
const RETURNCODE_TRANSACTION_EXCEEDS_LIMIT = "TRANSACTION_EXCEEDS_LIMIT";

const TITLE = "error.title.default";

/** Hands the customer on to the wallet's page. */
export function startAmazonPayment(
  { orderCode, redirectUrl }: PaymentStartAnswer,
  paymentCode: string,
  history: EnhancedHistory,
): AppThunk {
  return (dispatch, getState) => {
    // `isWebAddress` resolves against the current page, so a relative address passes too, while a
    // `javascript:` one goes on to the failure below.
    if (paymentCode === "amazonpay" && orderCode && redirectUrl && isWebAddress(redirectUrl)) {
      // Before `assign`, as the page is about to go and the stored code is what is left to find
      // the order by.
      storeOrderCode(orderCode);
      return location.assign(withWayBack(redirectUrl));
    }
    history.push(
      dispatch(giveUpAmazonPayment(getState().locale.getMessage("error.message.paymentFailedRetry"))),
    );
  };
}

/** Tells why the payment was not started, and returns where to go on. */
export function handleAmazonPaymentError(failure: Failure): AppThunk<string> {
  return (dispatch, getState) => {
    const { locale } = getState();
    const { interactionCode, returnCode } = failure;
    if (interactionCode === INTERACTIONCODE_TRY_OTHER_ACCOUNT) {
      setInvalidAmazonPaymentOptionStorageItem(storage);
      showError(TITLE, locale.getMessage("error.message.optileExpressInvalidPaymentOption"));
      return "/checkout/payment";
    }
    // Both codes have to match: the same interaction code with another return code gets the
    // general handling below.
    if (
      interactionCode === INTERACTIONCODE_TRY_OTHER_NETWORK &&
      returnCode === RETURNCODE_TRANSACTION_EXCEEDS_LIMIT
    ) {
      showError(TITLE, locale.getMessage("error.message.optileExpressOrderAmountChanged"));
      return "/cart";
    }
    removeOrderCode();
    return dispatch(handleCheckoutError(failure, "amazonpay"));
  };
}

/** Tells the customer why, ends their login at the wallet, and returns where to go on. */
export function giveUpAmazonPayment(message?: string): AppThunk<string> {
  return (dispatch) => {
    removeOrderCode();
    showError(TITLE, message);
    dispatch(logoutAmazonPay());
    return "/cart";
  };
}

/** The provider wants the address in Base64, and not percent-encoded. */
function withWayBack(url: string): string {
  // An address that already names a way back keeps its own.
  if (parseUrlQuery(url, "redirectUrl")) return url;
  // `btoa` throws for characters beyond Latin-1, which cannot occur here: browsers give the host
  // in `origin` in ASCII.
  return replaceQueryParam(url, "redirectUrl", btoa(`${location.origin}/checkout/close`));
}
