import { type AppRequest, write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { AppDispatch, AppThunk } from "@app/reducer/reducers";
import type { LoginHost } from "@shared/actions/login";
import { storeUserToken } from "@shared/actions/userToken";
import type { Credentials } from "@shared/api/oauth";
import { reloadCustomerData } from "./customer";
import { replaceFormerCustomer } from "./logout";

export function loginAction(credentials: Credentials): AppRequest {
  return async (dispatch, getState) => {
    const { config } = getState();
    async function send() {
      const api = account(config);
      await api.login(credentials);
      dispatch(replaceFormerCustomer(credentials.username));
      await dispatch(reloadCustomerData());
      await storeUserToken(config, credentials, async () => {
        await api.logout();
        await dispatch(reloadCustomerData());
      });
    }

    const outcome = await dispatch(
      write({ type: actiontypes.REQUEST_LOGIN, send, failureShownBy: "caller" }),
    );
    if (outcome.state === "done") await dispatch(startPushMessages());
    return outcome;
  };
}

/** A login through the shared package's dialog leaves the shop as its own login does. */
export function followSharedLogin(dispatch: AppDispatch): LoginHost {
  return {
    onAccepted: (username) => dispatch(replaceFormerCustomer(username)),
    onEnded(isLoggedIn) {
      void dispatch(reloadCustomerData());
      if (!isLoggedIn) return;
      dispatch({ type: actiontypes.REQUEST_LOGIN_SUCCESS });
      dispatch(startPushMessages()).catch(console.error);
    },
  };
}

/** The back end registers a device only for a customer who is logged in. */
function startPushMessages(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!getState().config.supports("pushNotifications")) return;
    const { initPushNotificationsAction } = await import("@app/actions/push/pushNotifications");
    dispatch(initPushNotificationsAction());
  };
}
