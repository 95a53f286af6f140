import { environment } from "@core/environment";
import { logInBeforeTabs } from "@core/tabLocks";
import { actionTypes } from "@shared/actionTypes";
import { account } from "@shared/api/account";
import type { Credentials } from "@shared/api/oauth";
import { getCurrentUser } from "./account";
import type { SharedRequest } from "./requests";
import { storeUserToken } from "./userToken";
import { write } from "./writes";

/** The shop around the package has its own record of the customer, and baskets that a login merges. */
export interface LoginHost {
  /** The back end's session is now this customer's; their token is still to come. */
  onAccepted: (username: string) => void;
  /** Follows every acceptance. Without a token the session was ended again, and the login fails after this. */
  onEnded: (isLoggedIn: boolean) => void;
}

export function login(credentials: Credentials, host?: LoginHost): SharedRequest {
  return async (dispatch, getState) => {
    const { config } = getState();
    async function send() {
      const api = account(config);
      await api.login(credentials);
      host?.onAccepted(credentials.username);
      void dispatch(getCurrentUser());
      if (!environment().isMobile) return;
      await storeUserToken(config, credentials, async () => {
        await api.logout().catch(() => undefined);
        host?.onEnded(false);
      });
    }

    const outcome = await dispatch(
      write({
        type: actionTypes.SHARED_LOGIN,
        send: () => logInBeforeTabs(send),
        failureShownBy: "caller",
      }),
    );
    if (outcome.state !== "done") return outcome;
    host?.onEnded(true);
    if (!environment().isMobile) reloadAtRatings();
    return outcome;
  };
}

/** The desktop's product page, where customers log in to rate. */
function reloadAtRatings() {
  location.hash = "ratings";
  location.reload();
}
