import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { AppThunk } from "@app/reducer/reducers";
import { readableFailure } from "@core/requests/readableFailure";
import { storeUserToken } from "@shared/actions/userToken";
import type { Credentials } from "@shared/api/oauth";
import { reloadCustomerData } from "./customer";
import { replaceFailedLogout } from "./logout";

export function login(credentials: Credentials): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config, locale } = getState();
    const api = account(config);
    dispatch({ type: actiontypes.REQUEST_LOGIN });
    try {
      await api.login(credentials);
      replaceFailedLogout(config);
      dispatch(reloadCustomerData());
      await storeUserToken(config, credentials, async () => {
        await api.logout();
        dispatch(reloadCustomerData());
      });
    } catch (failure) {
      dispatch({ type: actiontypes.REQUEST_LOGIN_FAILURE, data: readableFailure(failure, locale) });
      return;
    }
    dispatch({ type: actiontypes.REQUEST_LOGIN_SUCCESS });
    if (config.supports("pushNotifications")) await dispatch(startPushMessages());
  };
}

/** The back end registers a device only for a customer who is logged in. */
function startPushMessages(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const { initPushNotificationsAction } = await import("@app/actions/push/pushNotifications");
    dispatch(initPushNotificationsAction());
  };
}
