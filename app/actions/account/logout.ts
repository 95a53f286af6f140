import { showError } from "@app/actions/showError";
import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { AppThunk } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { readableFailure } from "@core/requests/outcome";
import { oauth } from "@shared/api/oauth";
import { forgetCustomer, reloadCustomerData } from "./customer";

/**
 * Whether a logout has failed: the shop shows the customer as logged out while the back end may still hold
 * the session.
 */
let hasFailed = false;

export function logoutAction(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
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

/** A new login has replaced the session that a failed logout left behind; the device forgets it too. */
export function replaceFailedLogout(config: Config) {
  if (hasFailed) forgetCustomer(config);
  hasFailed = false;
}

function endSession(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config } = getState();
    try {
      await account(config).logout();
      hasFailed = false;
    } catch (failure) {
      hasFailed = true;
      throw failure;
    }

    forgetCustomer(config);
    const reloading = dispatch(reloadCustomerData());
    dispatch({ type: actiontypes.REQUEST_LOGOUT_SUCCESS });
    dispatch({ type: actiontypes.SHARED_LOGOUT_SUCCESS });
    await oauth(config)
      .storeAnonymousOauthToken()
      .catch(() => undefined);
    await reloading;
  };
}
