import { noteKnownEnd } from "@app/actions/account/customer";
import { showError } from "@app/actions/showError";
import { isRefusal } from "@app/api/createApiForEndpoint";
import type { AppThunk } from "@app/reducer/reducers";
import { formatPrice } from "@app/utils/formatutils";
import type { Failure } from "@core/requests/outcome";
import { logoutAmazonPay } from "./amazonPay";
import { forgetCommentAndDelivery } from "./confirmOrder";
import { isOrderOpen } from "./payment/openOrder";
import { orderUnknownText } from "./payment/paymentFailure";

const TITLE = "error.title.checkoutStart";
const ATTENTION = "error.title.attention";

/** Tells why the checkout could not be loaded or the payment not started, and returns where to go on. */
export function handleCheckoutError(failure: Failure, paymentCode?: string): AppThunk<string> {
  return (dispatch, getState) => {
    const { config, locale } = getState();
    const [error] = failure.errors;
    const isTooLittle = error?.code === "minimumValueNotReached";
    // Nobody who can try again loses their login at the wallet.
    const endsWallet = paymentCode === "amazonpay" && !failure.unanswered;
    if (endsWallet) dispatch(logoutAmazonPay());

    // The back end sends the minimum in the place of a field's name.
    const value = formatPrice(config, error?.field);
    const minimum = locale.getMessage("error.message.minimumOrderValueNotReached", "", { value });
    if (!isRefusal(failure) && isOrderOpen()) showError(ATTENTION, orderUnknownText(config, locale));
    else showError(TITLE, isTooLittle ? minimum : error?.message);
    return isTooLittle || endsWallet ? "/cart" : "/checkout/payment";
  };
}

/** The cart may be empty because an order has gone through, with its comment, of which the customer has not heard. */
export function handleEmptyCartError(): AppThunk<string> {
  return (dispatch, getState) => {
    const { config, locale } = getState();
    dispatch(forgetCommentAndDelivery());
    if (isOrderOpen()) showError(ATTENTION, orderUnknownText(config, locale));
    else showError(TITLE, locale.getMessage("error.message.emptyCart"));
    return "/cart";
  };
}

/** A customer's cart goes with their session, and so does what is known of their order. Both come back with the login. */
export function handleEndedSession(): AppThunk<string> {
  return (_dispatch, getState) => {
    const { config, locale } = getState();
    const logInAgain = locale.getMessage("notification.logout.message");
    noteKnownEnd();
    if (isOrderOpen()) showError(ATTENTION, [orderUnknownText(config, locale), logInAgain]);
    else showError("notification.hint.title", logInAgain);
    return "/checkout/login";
  };
}
