import { clearCart } from "@app/actions/cart/updateCart";
import { setFormData } from "@app/actions/forms";
import { updateTrackingData } from "@app/actions/tracking";
import { trackOrder } from "@app/actions/trackOrder";
import type { AppThunk } from "@app/reducer/reducers";
import { getAmazonPayConfigStorageItem, getAmazonPayLoggedInCookie } from "@app/utils/amazonPayStorage";
import { trackData } from "@app/utils/trackingutils";
import type { EnhancedHistory } from "@core/history/types";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import { storage } from "@core/storage/storage";
import { isEmpty } from "@core/values/isEmpty";
import { omitBy } from "es-toolkit";
import { initializeAmazonPay, logoutAmazonPay } from "./amazonPay";

const CONFIRMED_KEY = "confirmedOrderCode";
/** They travel with every request. */
const MAX_CONFIRMED = 20;

/** On the device, for a provider's page can send the customer back a second time, with an empty store. */
export const markConfirmed = (orderCode: string) =>
  storage.default("session").set(CONFIRMED_KEY, [orderCode, ...confirmedCodes()].slice(0, MAX_CONFIRMED));

/**
 * Of every tab: an earlier order's page may still be open when a later one is confirmed. A device may still hold the
 * last one alone.
 */
const confirmedCodes = () =>
  [storage.default("session").get<string | number | string[]>(CONFIRMED_KEY) ?? []].flat().map(String);

/** Empties the cart and reports the sale, once for an order: the way back may show its page again much later. */
export function confirmOrder(order: Partial<CheckoutOrder>, history: EnhancedHistory): AppThunk {
  return (dispatch, getState) => {
    const { locale } = getState();
    const { code = "", orderStatus } = order;
    const isNew = !confirmedCodes().includes(code);
    if (isNew) {
      markConfirmed(code);
      dispatch(forgetCommentAndDelivery());
    }
    // The order stands whether or not the back end hears this, and the client has reported the failure.
    if (isNew && orderStatus && orderStatus !== "ERROR") dispatch(clearCart()).catch(() => undefined);

    if (history.getPreviousPath()?.startsWith("/checkout/thankyou")) return;
    const title = locale.getMessage("checkout.thankyou.title", "ERROR");
    dispatch(updateTrackingData({ title, level0: title }, null, null, true));
    if (isNew) dispatch(trackOrder(order));
    trackData(["submit"]);
  };
}

/** They were for this order, and the address forms would offer them for the next one. */
export function forgetCommentAndDelivery(): AppThunk {
  return (dispatch, getState) => {
    for (const name of ["checkoutanonymousaddress", "loggedInAddress"]) {
      const values = getState().forms[name];
      if (values) dispatch(setFormData(name, { ...omitBy(values, isDeliveryField), comment: "" }));
    }
  };
}

const isDeliveryField = (_value: unknown, name: string) => name.startsWith("delivery");

/** The logout needs the provider's script, which the return from the provider has taken with the page. */
export function endWalletSession(order: Partial<CheckoutOrder>): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const isAmazonPayLoggedIn =
      getAmazonPayLoggedInCookie(storage) || order.paymentInfo?.paymentCode === "amazonpay";
    if (!isAmazonPayLoggedIn && !isEmpty(order)) return;
    if (getState().checkout.initializeAmazonPaySuccess) return dispatch(logoutAmazonPay());

    const settings = getAmazonPayConfigStorageItem(storage);
    if (!isAmazonPayLoggedIn || !settings) return;
    await dispatch(initializeAmazonPay(settings));
    dispatch(logoutAmazonPay());
  };
}
