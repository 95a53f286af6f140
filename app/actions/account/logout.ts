import { showError } from "@app/actions/showError";
import { actiontypes } from "@app/actiontypes";
import { accountSession } from "@app/api/accountSession";
import type { AppThunk } from "@app/reducer/reducers";
import { readableFailure } from "@core/requests/outcome";
import { oauth } from "@shared/api/oauth";
import { forgetCustomer, reloadCustomerData } from "./customer";

/**
 * Whether a logout has failed: the shop shows the customer as logged out while the back end may still hold
 * the session.
 */
let hasFailed = false;

/** A second press sends nothing while the back end is asked. */
let isRunning = false;

export function logoutAction(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (isRunning) return;
    dispatch({ type: actiontypes.REQUEST_LOGOUT });
    try {
      await dispatch(endSession());
    } catch (reason) {
      const failure = readableFailure(reason, getState().locale);
      dispatch({ type: actiontypes.REQUEST_LOGOUT_FAILURE, data: failure });
      dispatch({ type: actiontypes.SHARED_LOGOUT_FAILURE, data: failure });
      showError("error.title.default", failure);
    }
  };
}

/** Before the back end is asked who is logged in: a customer who has left must not come back that way. */
export function repeatFailedLogout(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    if (hasFailed) await dispatch(endSession());
  };
}

/** At a login: a customer whose logout failed, or whose session ran out, leaves nothing to the next one. */
export function replaceFormerCustomer(username: string): AppThunk {
  return (dispatch, getState) => {
    const { anonymous = true, uid } = getState().account.currentUser ?? {};
    const isAnother = !anonymous && uid?.toLowerCase() !== username.trim().toLowerCase();
    if (hasFailed || isAnother) {
      dispatch(forgetCustomer());
      dispatch({ type: actiontypes.SHARED_LOGOUT_SUCCESS });
    }
    hasFailed = false;
  };
}

function endSession(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config } = getState();
    try {
      isRunning = true;
      await accountSession(config).logout();
      hasFailed = false;
    } catch (failure) {
      hasFailed = true;
      throw failure;
    } finally {
      isRunning = false;
    }

    dispatch(forgetCustomer());
    const reloading = dispatch(reloadCustomerData());
    dispatch({ type: actiontypes.REQUEST_LOGOUT_SUCCESS });
    dispatch({ type: actiontypes.SHARED_LOGOUT_SUCCESS });
    await oauth(config)
      .storeAnonymousOauthToken()
      .catch(() => undefined);
    await reloading;
  };
}
