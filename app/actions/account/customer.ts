import { markOrderEnded } from "@app/actions/checkout/payment/openOrder";
import { removeOrderCode, removeSettledOrderCode } from "@app/actions/checkout/payment/orderCode";
import { outdateAll } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import { resetAmazonPaySession } from "@app/utils/amazonPayKeys";
import { isDrawnByServer } from "@core/environment";
import { storage } from "@core/storage/storage";
import { actionTypes } from "@shared/actionTypes";
import { oauth } from "@shared/api/oauth";
import { plainName } from "@shared/utils/OAuthStorageHandler";

/** When a customer's session has run out, by the device's clock; 0 where they know it. A login or logout removes it. */
export const ENDED_MARK = "sessionEnded";

export const noteEnd = () => storage.local().set(ENDED_MARK, Date.now());
export const noteKnownEnd = () => storage.local().set(ENDED_MARK, 0);

/**
 * The one rule for all the ways in which a customer can end. Whenever the shop learns who is logged in, or that
 * nobody is, it forgets whoever else this page or the device holds data of, as at a logout. What a guest has
 * left, such as their price card, stays. Tells whether somebody was forgotten.
 */
export function recognizeCustomer(username = ""): AppThunk<boolean> {
  return (dispatch, getState) => {
    const { account, config } = getState();
    const { oAuthStorageHandler } = oauth(config);
    const customer = plainName(username);
    // In the checkout a session that is missing for a moment ends nothing. A logout in another tab does, and that
    // has taken the name from the device.
    const hasLoggedOut = Boolean(account.customer) && !oAuthStorageHandler.getTokenOwner();
    if (!customer && isInCheckout() && !hasLoggedOut) return false;

    const isAnother = (holder: string | null) => Boolean(holder) && holder !== customer;
    const hasUnknownOwner = !customer && Boolean(oAuthStorageHandler.getOauthTokenFromStorage());
    const isOnDevice = isAnother(oAuthStorageHandler.getTokenOwner()) || hasUnknownOwner;
    const isOnPage = isAnother(account.customer) || (!customer && account.loggedIn);
    if (!customer && isOnDevice && !storage.local().has(ENDED_MARK)) noteEnd();
    const hasKnownThem = isOnPage || account.loggedIn;
    // Forms may show the card of the device. Else, what is in them is the visitor's own.
    const mayShowThem = hasKnownThem || storage.local().has("tfNr");
    // Another tab may have put the next customer's data on the device.
    if (isOnDevice) clearDevice(getState());
    if (isOnDevice || isOnPage) dispatch(clearPage(hasKnownThem, mayShowThem));

    if (customer) dispatch(nameCustomer(customer));
    return isOnDevice || isOnPage;
  };
}

/** The same by the session's own word: under the token that is held, another name is the same customer's new one. */
export function recognizeUser(uid?: string): AppThunk<boolean> {
  return (dispatch, getState) => {
    const { account, config } = getState();
    const { oAuthStorageHandler } = oauth(config);
    const owner = oAuthStorageHandler.getTokenOwner();
    const isHeld = Boolean(owner && oAuthStorageHandler.getOauthTokenFromStorage());
    if (!uid || !isHeld || (account.customer ?? owner) !== owner) return dispatch(recognizeCustomer(uid));
    dispatch(nameCustomer(uid));
    return false;
  };
}

function nameCustomer(username: string): AppThunk {
  return (dispatch, getState) => {
    storage.local().remove(ENDED_MARK);
    oauth(getState().config).oAuthStorageHandler.setTokenOwner(username);
    dispatch({ type: actiontypes.SET_CUSTOMER, data: plainName(username) });
  };
}

/** The end that is known to be one: a logout, or a login that has failed halfway. */
export function forgetCustomer(): AppThunk {
  return (dispatch, getState) => {
    storage.local().remove(ENDED_MARK);
    clearDevice(getState());
    dispatch(clearPage());
  };
}

/** The thank-you page no longer counts: the order is placed. */
export function isInCheckout(): boolean {
  return location.href.includes("/checkout/") && !location.href.includes("/checkout/thankyou");
}

function clearDevice({ config }: RootState) {
  storage.cookie().remove("COOKIEKEY_RESERVATION_CARTPK", { omitPrefix: true });
  storage.local().remove("tfNr");
  storage.local().remove("tfLastname");
  resetAmazonPaySession(storage);
  removeOrderCode();
  removeSettledOrderCode();
  markOrderEnded();
  const { oAuthStorageHandler } = oauth(config);
  // Last, as other tabs take it for the sign.
  oAuthStorageHandler.removeTokenOwner();
  oAuthStorageHandler.removeOauthToken();
}

/**
 * Empties what the reducers keep of a customer, and gives up what is being loaded for them. Where the page has not
 * known them, a basket's change that is on its way is its visitor's own.
 */
function clearPage(hasKnownThem = true, mayShowThem = true): AppThunk {
  return (dispatch, getState) => {
    const { account, sharedAccount } = getState();
    dispatch(outdateAll(hasKnownThem ? personalRequests : customerRequests));
    dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS });
    // During a login the open forms hold what its customer has typed. What the server has drawn was nobody's, and the
    // visitor may have begun something there.
    const isLoggingIn = account.loginLoading || sharedAccount.loginLoading;
    if (mayShowThem && !isLoggingIn && !isDrawnByServer()) dispatch({ type: actionTypes.SHARED_RENEW_FORMS });
  };
}

export const basketChanges = [
  actiontypes.ADD_TO_CART,
  actiontypes.UPDATE_CART,
  actiontypes.ADD_VOUCHER,
  actiontypes.REMOVE_VOUCHER,
  actiontypes.ADD_TO_WISHLIST,
  actiontypes.ADD_TO_CART_WISHLIST,
  actiontypes.ADD_TO_RESERVATION,
  actiontypes.PLACE_RESERVATION,
];

const customerRequests = [
  actiontypes.REQUEST_CART,
  actiontypes.REQUEST_WISHLIST,
  actiontypes.REQUEST_RESERVATION_CART,
  actiontypes.REQUEST_CHECKOUT_INIT,
  actiontypes.REQUEST_CHECKOUT_DATA,
  actiontypes.REQUEST_CHECKOUT_SUMMARY,
  actiontypes.REQUEST_PAYMENT_START,
  actiontypes.REQUEST_PAYMENT_STATUS,
  actiontypes.STORE_CREDITCARD_DATA,
  actiontypes.REQUEST_OPTILE_PAYMENTOPTIONS,
  actiontypes.REQUEST_PUT_OPTILE_PAYMENTOPTIONS,
  actiontypes.REQUEST_OPTILE_FORM,
  actiontypes.REQUEST_OPTILE_VALIDATION,
  actiontypes.GET_OPTILE_EXPRESS,
  actiontypes.UPDATE_OPTILE_EXPRESS,
  actiontypes.REQUEST_CURRENT_USER,
  actiontypes.REQUEST_PERSONAL_DATA,
  actiontypes.UPDATE_PERSONAL_DATA,
  actiontypes.CHANGE_USER_ALIAS,
  actiontypes.REQUEST_ADDRESSES,
  actiontypes.GET_ADDRESS,
  actiontypes.ADD_ADDRESS,
  actiontypes.UPDATE_ADDRESS,
  actiontypes.UPDATE_DEFAULT_ADDRESS,
  actiontypes.REQUEST_NOTIFICATIONS,
  actiontypes.REQUEST_CMSPAGE_NOTIFICATION,
  actiontypes.REQUEST_LOGINTARIFO,
  actiontypes.REQUEST_REGISTERTARIFO,
  actiontypes.TARIFO_GET_USER,
  actiontypes.TARIFO_ASSIGN,
  actiontypes.TARIFO_CHECK,
  actiontypes.TARIFO_ACTIVATE,
  actiontypes.TARIFO_LOST,
  actiontypes.CHANGE_TARIFO_DATA,
  actiontypes.REQUEST_ORDERSTATUS,
  actiontypes.REQUEST_DELIVERYAPPOINTMENT,
  actiontypes.SET_DELIVERYAPPOINTMENT,
  actionTypes.SHARED_BOOK_TIMENDO_APPOINTMENT,
  actionTypes.SHARED_CANCEL_TIMENDO_APPOINTMENT,
  actionTypes.SHARED_GET_TIMENDO_APPOINTMENT,
  actionTypes.SHARED_GET_CURRENT_USER,
  actionTypes.SHARED_RATINGS_GET_OPTIONS,
  actionTypes.SHARED_GET_ORDER,
  actionTypes.SHARED_GET_ORDER_OVERVIEW_PDF,
  actionTypes.SHARED_GET_ALL_ORDERS,
  actionTypes.SHARED_GET_ONLINE_OFFLINE_ORDERS,
  actionTypes.SHARED_GET_ORDERSTATUS,
];

/** An answer to one of these that arrived after a logout would show the customer to the next one. */
export const personalRequests = [...basketChanges, ...customerRequests];
