/*
 * Holds the account part of the store: who is logged in, their data and addresses, and the
 * progress of each account request. The slices do not know each other, and one action can move
 * several: a successful login sets loggedIn and also clears the error. Slices with rules of their
 * own are written out here, while the plain loading, success and error slices come from shared
 * factories. accountReducer wraps them all, to empty the account on a shared logout.
 */
import { actiontypes } from "@app/actiontypes";
import { convertUserAddressData, updateDefaultAddress } from "@app/utils/addressBook";
import { errorFactory, lastAnswerFactory, loadingFactory, successFactory } from "@app/utils/reducerFactories";
import type {
  AccountAddressBook,
  AddressRecord,
  CurrentUser,
  InitialSessionData,
  PersonalData,
  SessionAnswer,
  StoredAddress,
} from "@core/account/types";
import type { Reducer } from "@core/store/action";
import type { ErrorDetails } from "@core/transport/types";
import { actionTypes } from "@shared/actionTypes";
import { pick } from "es-toolkit";
import { combineReducers } from "redux";
import { error } from "./accountError";

/**
 * Merged into the store's own interface, so that the type checker knows what action.data holds for
 * these actions. It has no effect at run time, so a change in an answer must be repeated here by
 * hand.
 */
declare module "@core/store/action" {
  interface ActionData {
    REQUEST_INITIALSESSIONDATA_SUCCESS: InitialSessionData;
    /** A session that is refused has no failure of a request behind it. */
    CHECK_SESSION_FAILURE: (ErrorDetails & Partial<SessionAnswer>) | undefined;
    /** The user name, in the form in which names are compared. */
    SET_CUSTOMER: string;
    REQUEST_CURRENT_USER_SUCCESS: CurrentUser;
    REQUEST_PERSONAL_DATA_SUCCESS: PersonalData;
    UPDATE_PERSONAL_DATA_SUCCESS: PersonalData;
    REQUEST_ADDRESSES_SUCCESS: AccountAddressBook;
    UPDATE_DEFAULT_ADDRESS_SUCCESS: AddressRecord[];
    GET_ADDRESS_SUCCESS: StoredAddress;
    VALIDATE_PASSWORD_RESET_TOKEN_SUCCESS: { email: string };
    FORGOT_PASSWORD_SUCCESS: { userid?: string };
  }
}

/**
 * Starting a request changes nothing here; only its outcome does. A customer who is logged in
 * therefore stays so while the session is being checked.
 */
const loggedIn: Reducer<boolean> = (state = false, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS:
      // A missing value counts as logged out.
      return Boolean(action.data.loggedIn);
    case actiontypes.REQUEST_LOGIN_SUCCESS:
    case actiontypes.CHECK_SESSION_SUCCESS:
      return true;
    case actiontypes.REQUEST_LOGIN_FAILURE:
    case actiontypes.CHECK_SESSION_FAILURE:
    case actiontypes.REQUEST_LOGOUT_SUCCESS:
    // A failed logout ends the login for this page too, while its failure is kept in the error
    // slice.
    case actiontypes.REQUEST_LOGOUT_FAILURE:
      return false;
    default:
      return state;
  }
};

/** Whose data this page holds. Who has changed their own address is recognised anew. */
const customer: Reducer<string | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.SET_CUSTOMER:
      return action.data;
    case actiontypes.CHANGE_EMAIL_SUCCESS:
      // loggedIn is not touched by this, so a logged-in customer whose name is null is a regular
      // state until SET_CUSTOMER comes again.
      return null;
    default:
      return state;
  }
};

const currentUser = lastAnswerFactory("REQUEST_CURRENT_USER");

/**
 * Null means never requested, and an empty object means requested without an answer yet. A failure
 * is not handled, so the empty object stays after it; only the loading and error slices tell the
 * two apart. An update leaves the old data in place until its answer replaces it.
 */
const personalData: Reducer<PersonalData | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_PERSONAL_DATA:
      return {};
    case actiontypes.REQUEST_PERSONAL_DATA_SUCCESS:
    case actiontypes.UPDATE_PERSONAL_DATA_SUCCESS:
      return action.data;
    default:
      return state;
  }
};

/**
 * The reverse of personalData: here the empty object is the start and null means that the last
 * request failed. A new request does not reset the slice, so earlier addresses stay visible while
 * it runs.
 */
const addresses: Reducer<AccountAddressBook | null> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_ADDRESSES_SUCCESS: {
      const answer = action.data;
      return convertUserAddressData(answer.addresses, answer);
    }
    case actiontypes.REQUEST_ADDRESSES_FAILURE:
      return null;
    case actiontypes.UPDATE_DEFAULT_ADDRESS_SUCCESS:
      // The state can be null here, after a failed request for the addresses, and is handed on as
      // it is.
      return updateDefaultAddress(state, action.data);
    default:
      return state;
  }
};

/**
 * The keys are the shape of the account state, and combineReducers passes every action to every
 * slice. A login counts in loading, loggedInLoading and loginLoading alike. Requests that add,
 * change or fetch a single address, or deal with a forgotten password, are not part of loading and
 * have only their own flags. createForm passes over an error whose type is not "server", the
 * option that some of the error slices are given.
 */
const fields = combineReducers({
  loggedIn,
  customer,
  loggedInLoading: loadingFactory(
    actiontypes.REQUEST_LOGIN,
    actiontypes.CHECK_SESSION,
    actiontypes.REQUEST_INITIALSESSIONDATA,
  ),
  loginLoading: loadingFactory(actiontypes.REQUEST_LOGIN),
  checkSessionLoading: loadingFactory(actiontypes.CHECK_SESSION),
  accountRegistered: successFactory(actiontypes.REQUEST_REGISTRATION),
  loading: loadingFactory(
    actiontypes.REQUEST_LOGOUT,
    actiontypes.REQUEST_LOGIN,
    actiontypes.CHECK_SESSION,
    actiontypes.REQUEST_REGISTRATION,
    actiontypes.REQUEST_PERSONAL_DATA,
    actiontypes.UPDATE_PERSONAL_DATA,
    actiontypes.REQUEST_CURRENT_USER,
    actiontypes.CHANGE_EMAIL,
    actiontypes.CHANGE_PASSWORD,
    actiontypes.REQUEST_ADDRESSES,
    actiontypes.RESET_PASSWORD,
    actiontypes.CHANGE_USER_ALIAS,
  ),
  error,
  addAddressLoading: loadingFactory(actiontypes.ADD_ADDRESS),
  addAddressError: errorFactory(actiontypes.ADD_ADDRESS, { type: "server" }),
  requestAddressesLoading: loadingFactory(actiontypes.REQUEST_ADDRESSES),
  requestAddressesError: errorFactory(actiontypes.REQUEST_ADDRESSES),
  updateAddressLoading: loadingFactory(actiontypes.UPDATE_ADDRESS),
  updateAddressError: errorFactory(actiontypes.UPDATE_ADDRESS, { type: "server" }),
  getAddressLoading: loadingFactory(actiontypes.GET_ADDRESS),
  getAddressError: errorFactory(actiontypes.GET_ADDRESS),
  updateDefaultAddressLoading: loadingFactory(actiontypes.UPDATE_DEFAULT_ADDRESS),
  updateDefaultAddressError: errorFactory(actiontypes.UPDATE_DEFAULT_ADDRESS, { type: "server" }),
  personalData,
  requestPersonalDataLoading: loadingFactory(actiontypes.REQUEST_PERSONAL_DATA),
  requestPersonalDataError: errorFactory(actiontypes.REQUEST_PERSONAL_DATA),
  updatePersonalDataLoading: loadingFactory(actiontypes.UPDATE_PERSONAL_DATA),
  updatePersonalDataError: errorFactory(actiontypes.UPDATE_PERSONAL_DATA),
  changeEmailSuccess: successFactory(actiontypes.CHANGE_EMAIL),
  changePasswordSuccess: successFactory(actiontypes.CHANGE_PASSWORD),
  requestCurrentUserLoading: loadingFactory(actiontypes.REQUEST_CURRENT_USER),
  requestCurrentUserError: errorFactory(actiontypes.REQUEST_CURRENT_USER),
  currentUser,
  addresses,
  currentAddress: successFactory(actiontypes.GET_ADDRESS, { data: true }),
  resetPasswordLoading: loadingFactory(actiontypes.RESET_PASSWORD),
  resetPasswordError: errorFactory(actiontypes.RESET_PASSWORD, { type: "server" }),
  changeUserAliasLoading: loadingFactory(actiontypes.CHANGE_USER_ALIAS),
  changeUserAliasError: errorFactory(actiontypes.CHANGE_USER_ALIAS),
  changeUserAliasSuccess: successFactory(actiontypes.CHANGE_USER_ALIAS),
  validatePasswordResetTokenLoading: loadingFactory(actiontypes.VALIDATE_PASSWORD_RESET_TOKEN),
  validatePasswordResetTokenSuccess: successFactory(actiontypes.VALIDATE_PASSWORD_RESET_TOKEN, {
    data: true,
  }),
  validatePasswordResetTokenError: errorFactory(actiontypes.VALIDATE_PASSWORD_RESET_TOKEN),
  forgotPasswordLoading: loadingFactory(actiontypes.FORGOT_PASSWORD),
  forgotPasswordSuccess: successFactory(actiontypes.FORGOT_PASSWORD, { data: true }),
  forgotPasswordError: errorFactory(actiontypes.FORGOT_PASSWORD, { type: "server" }),
});

/** A customer can be forgotten in the middle of a login or a session check, which goes on. */
const outliveLogout = ["loading", "loggedInLoading", "loginLoading", "checkSessionLoading"] as const;

/**
 * Calling fields with undefined returns every slice to its starting value, so a new slice is
 * emptied on a shared logout without further work. The four loading flags are spread last to win
 * over the reset ones. If the logout arrives during a login, loginLoading stays true while
 * personalData is null and addresses is empty again; otherwise the page would look idle with a
 * request still under way. Before there is any state, the action takes the ordinary path.
 */
export const accountReducer: Reducer<ReturnType<typeof fields>> = (state, action) =>
  state && action.type === actionTypes.SHARED_LOGOUT_SUCCESS
    ? { ...fields(undefined, action), ...pick(state, outliveLogout) }
    : fields(state, action);
