import { type AppRequest, write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { AppThunk } from "@app/reducer/reducers";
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
    if (outcome.state === "done" && config.supports("pushNotifications")) await dispatch(startPushMessages());
    return outcome;
  };
}

/** The back end registers a device only for a customer who is logged in. */
function startPushMessages(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const { initPushNotificationsAction } = await import("@app/actions/push/pushNotifications");
    dispatch(initPushNotificationsAction());
  };
}
