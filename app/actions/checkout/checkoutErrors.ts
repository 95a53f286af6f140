import { noteKnownEnd } from "@app/actions/account/customer";
import { showError } from "@app/actions/showError";
import { isRefusal } from "@app/api/createApiForEndpoint";
import type { AppThunk } from "@app/reducer/reducers";
import { formatPrice } from "@app/utils/formatutils";
import type { Locale } from "@core/locale/locale";
import type { Failure } from "@core/requests/outcome";
import { logoutAmazonPay } from "./amazonPay";
import { isOrderOpen } from "./payment/openOrder";
import { ORDER_UNKNOWN } from "./payment/paymentFailure";

const TITLE = "error.title.checkoutStart";

/** Tells why the checkout could not be loaded or the payment not started, and returns where to go on. */
export function handleCheckoutError(failure: Failure, paymentCode?: string): AppThunk<string> {
  return (dispatch, getState) => {
    const { config, locale } = getState();
    const [error] = failure.errors;
    const isTooLittle = error?.code === "minimumValueNotReached";
    const isAmazonPay = paymentCode === "amazonpay";
    if (isAmazonPay) dispatch(logoutAmazonPay());

    // The back end sends the minimum in the place of a field's name.
    const value = formatPrice(config, error?.field);
    const minimum = locale.getMessage("error.message.minimumOrderValueNotReached", "", { value });
    if (!isRefusal(failure) && isOrderOpen()) showOrderUnknown(locale, error?.message);
    else showError(TITLE, isTooLittle ? minimum : error?.message);
    return isTooLittle || isAmazonPay ? "/cart" : "/checkout/payment";
  };
}

/** The cart may be empty because an order has gone through of which the customer has not heard. */
export function handleEmptyCartError(): AppThunk<string> {
  return (_dispatch, getState) => {
    const { locale } = getState();
    const emptyCart = locale.getMessage("error.message.emptyCart");
    if (isOrderOpen()) showOrderUnknown(locale, emptyCart);
    else showError(TITLE, emptyCart);
    return "/cart";
  };
}

/** A customer's cart goes with their session, and so does what is known of their order. Both come back with the login. */
export function handleEndedSession(): AppThunk<string> {
  return (_dispatch, getState) => {
    const { locale } = getState();
    const logInAgain = locale.getMessage("notification.logout.message");
    noteKnownEnd();
    if (isOrderOpen()) showError("error.title.attention", [locale.getMessage(ORDER_UNKNOWN, ""), logInAgain]);
    else showError("notification.hint.title", logInAgain);
    return "/checkout/login";
  };
}

/** In the place of any text that would make a customer who has paid order again. */
function showOrderUnknown(locale: Locale, fallback?: string) {
  showError("error.title.attention", locale.getMessage(ORDER_UNKNOWN, fallback));
}
