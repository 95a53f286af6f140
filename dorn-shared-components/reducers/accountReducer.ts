/*
 * Keeps the account part of the store: whether someone is logged in, who that is, how the login
 * and user requests stand, and a counter for form ownership. Login actions drive the flag, while
 * the user data come from a request of their own, so the two can change at different times.
 */
import type { ShortUser } from "@core/account/types";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_CURRENT_USER_SUCCESS: ShortUser;
  }
}

const loggedIn: Reducer<boolean> = (state = false, action) => {
  switch (action.type) {
    case actionTypes.SHARED_LOGIN_SUCCESS:
      return true;
    // A failed logout ends the logged-in state just as a successful one does, and so does a failed
    // login.
    case actionTypes.SHARED_LOGIN_FAILURE:
    case actionTypes.SHARED_LOGOUT_SUCCESS:
    case actionTypes.SHARED_LOGOUT_FAILURE:
      return false;
    default:
      return state;
  }
};

/** Grows when the customer has ended whose the open forms were: they start anew. */
const formOwner: Reducer<number> = (state = 0, action) =>
  action.type === actionTypes.SHARED_RENEW_FORMS ? state + 1 : state;

/**
 * Initial value, so readers get a user object even before the first answer.
 */
const anonymousUser: ShortUser = { anonymous: true };

const currentUserData: Reducer<ShortUser> = (state = anonymousUser, action) =>
  action.type === actionTypes.SHARED_GET_CURRENT_USER_SUCCESS ? action.data : state;

export const accountReducer = combineReducers({
  loginErrors: errorFactory(actionTypes.SHARED_LOGIN),
  loginLoading: loadingFactory(actionTypes.SHARED_LOGIN),
  loggedIn,
  formOwner,
  currentUserData: forgetOnLogout(currentUserData),
  getCurrentUserLoading: forgetOnLogout(loadingFactory(actionTypes.SHARED_GET_CURRENT_USER)),
});
