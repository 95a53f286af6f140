import { removeOrderCode } from "@app/actions/checkout/payment/orderCode";
import { outdateAll } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";
import { resetAmazonPaySession } from "@app/utils/amazonPayKeys";
import { storage } from "@core/storage/storage";
import { actionTypes } from "@shared/actionTypes";
import { oauth } from "@shared/api/oauth";
import { getCurrentUser } from "./currentUser";

/** Loads again what depends on who the customer is. It resolves when all is asked for, not answered. */
export function reloadCustomerData(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    // The start may log a customer out, but the first page does not pay for the baskets.
    const baskets = await import("@app/actions/basket/reloadBaskets").catch(console.error);
    if (baskets) dispatch(baskets.reloadBaskets());
    void dispatch(getCurrentUser());
  };
}

/** An answer to one of these that arrived after a logout would show the customer to the next one. */
const personalRequests = [
  actiontypes.ADD_TO_CART,
  actiontypes.UPDATE_CART,
  actiontypes.ADD_TO_WISHLIST,
  actiontypes.ADD_TO_RESERVATION,
  actiontypes.REQUEST_RESERVATION_CART,
  actiontypes.PLACE_RESERVATION,
  actiontypes.REQUEST_CHECKOUT_INIT,
  actiontypes.REQUEST_CHECKOUT_DATA,
  actiontypes.REQUEST_CHECKOUT_SUMMARY,
  actiontypes.REQUEST_PAYMENT_START,
  actiontypes.REQUEST_PAYMENT_STATUS,
  actiontypes.REQUEST_CURRENT_USER,
  actiontypes.UPDATE_PERSONAL_DATA,
  actiontypes.UPDATE_DEFAULT_ADDRESS,
  actiontypes.REQUEST_ADDRESSES,
  actiontypes.GET_ADDRESS,
  actiontypes.REQUEST_PERSONAL_DATA,
  actiontypes.REQUEST_NOTIFICATIONS,
  actiontypes.REQUEST_LOGINTARIFO,
  actiontypes.TARIFO_GET_USER,
  actionTypes.SHARED_BOOK_TIMENDO_APPOINTMENT,
  actionTypes.SHARED_GET_TIMENDO_APPOINTMENT,
  actionTypes.SHARED_GET_CURRENT_USER,
  actionTypes.SHARED_RATINGS_GET_OPTIONS,
  actionTypes.SHARED_GET_ORDER,
  actionTypes.SHARED_GET_ALL_ORDERS,
  actionTypes.SHARED_GET_ONLINE_OFFLINE_ORDERS,
  actionTypes.SHARED_GET_ORDERSTATUS,
  actiontypes.TARIFO_ASSIGN,
  actiontypes.CHANGE_TARIFO_DATA,
  actiontypes.REQUEST_ORDERSTATUS,
  actiontypes.REQUEST_DELIVERYAPPOINTMENT,
  actiontypes.SET_DELIVERYAPPOINTMENT,
];

/** Takes the customer's keys and access token off the device, and gives up what is being loaded for them. */
export function forgetCustomer(): AppThunk {
  return (dispatch, getState) => {
    storage.cookie().remove("COOKIEKEY_RESERVATION_CARTPK", { omitPrefix: true });
    storage.local().remove("tfNr");
    storage.local().remove("tfLastname");
    resetAmazonPaySession(storage);
    removeOrderCode();
    oauth(getState().config).oAuthStorageHandler.removeOauthToken();
    dispatch(outdateAll(personalRequests));
  };
}

/** For a login that has ended without the customer's own logout: it leaves no more behind than that. */
export function dropCustomer(): AppThunk<Promise<void>> {
  return (dispatch) => {
    dispatch(forgetCustomer());
    dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS });
    return dispatch(reloadCustomerData());
  };
}
