import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { account } from "@app/api/account";
import type { AppDispatch, AppThunk } from "@app/reducer/reducers";
import { loadInBackground } from "@core/loadModule";
import { logInBeforeTabs } from "@core/tabLocks";
import type { LoginHost } from "@shared/actions/login";
import { storeUserToken } from "@shared/actions/userToken";
import type { Credentials } from "@shared/api/oauth";
import { dropCustomer, reloadCustomerData } from "./currentUser";
import { noteEnd, recognizeCustomer } from "./customer";
import { dropOpenLogout } from "./logout";

export function loginAction(credentials: Credentials): AppRequest {
  return async (dispatch, getState) => {
    const { config } = getState();
    async function send() {
      const api = account(config);
      await api.login(credentials);
      dispatch(welcomeCustomer(credentials.username));
      await dispatch(reloadCustomerData());
      await storeUserToken(config, credentials, async () => {
        await api.logout().catch(() => undefined);
        await dispatch(dropHalfLogin());
      });
    }

    const outcome = await dispatch(
      write({
        type: actiontypes.REQUEST_LOGIN,
        send: () => logInBeforeTabs(send),
        failureShownBy: "screen",
      }),
    );
    if (outcome.state === "done") await dispatch(startPushMessages());
    return outcome;
  };
}

/** A login through the shared package's dialog leaves the shop as its own login does. */
export function followSharedLogin(dispatch: AppDispatch): LoginHost {
  return {
    onAccepted: (username) => dispatch(welcomeCustomer(username)),
    onEnded(isLoggedIn) {
      if (!isLoggedIn) return void dispatch(dropHalfLogin());
      void dispatch(reloadCustomerData());
      dispatch({ type: actiontypes.REQUEST_LOGIN_SUCCESS });
      dispatch(startPushMessages()).catch(console.error);
    },
  };
}

/** The back end's session is now this customer's. One whose logout was still open is gone with the old session. */
function welcomeCustomer(username: string): AppThunk {
  return (dispatch) => {
    dispatch(dropOpenLogout());
    dispatch(recognizeCustomer(username));
  };
}

/** The account has taken over what lay in the guest's baskets: who looks for it there is told to log in again. */
function dropHalfLogin(): AppThunk<Promise<void>> {
  return (dispatch) => {
    const reloading = dispatch(dropCustomer());
    noteEnd();
    return reloading;
  };
}

/** The back end registers a device only for a customer who is logged in. */
function startPushMessages(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!getState().config.supports("pushNotifications")) return;
    const push = await loadInBackground(() => import("@app/actions/push/pushNotifications"));
    if (push) dispatch(push.initPushNotificationsAction());
  };
}
