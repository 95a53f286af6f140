import { showError } from "@app/actions/showError";
import type { AppThunk } from "@app/reducer/reducers";
import { formatPrice } from "@app/utils/formatutils";
import type { Failure } from "@core/requests/outcome";
import { logoutAmazonPay } from "./amazonPay";

const TITLE = "error.title.checkoutStart";

/** Tells why the checkout could not be loaded or the payment not started, and returns where to go on. */
export function handleCheckoutError({ errors: [error] }: Failure, paymentCode?: string): AppThunk<string> {
  return (dispatch, getState) => {
    const { config, locale } = getState();
    const isTooLittle = error?.code === "minimumValueNotReached";
    const isAmazonPay = paymentCode === "amazonpay";
    if (isAmazonPay) dispatch(logoutAmazonPay());

    // The back end sends the minimum in the place of a field's name.
    const value = formatPrice(config, error?.field);
    const minimum = locale.getMessage("error.message.minimumOrderValueNotReached", "", { value });
    showError(TITLE, isTooLittle ? minimum : error?.message);
    return isTooLittle || isAmazonPay ? "/cart" : "/checkout/payment";
  };
}

export function handleEmptyCartError(): AppThunk<string> {
  return (_dispatch, getState) => {
    showError(TITLE, getState().locale.getMessage("error.message.emptyCart"));
    return "/cart";
  };
}
