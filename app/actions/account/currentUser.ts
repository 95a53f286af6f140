import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { accountSession } from "@app/api/accountSession";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import type { CurrentUser } from "@core/account/types";
import { environment } from "@core/environment";
import { loadInBackground } from "@core/loadModule";
import { whenTabsLoggedIn } from "@core/tabLocks";
import { actionTypes } from "@shared/actionTypes";
import { oauth } from "@shared/api/oauth";
import { extractDataFromUser } from "@shared/utils/extractDataFromUser";
import { plainName } from "@shared/utils/OAuthStorageHandler";
import { forgetCustomer, recognizeUser } from "./customer";

export function getCurrentUser(): AppRequest<CurrentUser> {
  return async (dispatch, getState) => {
    let cardLogin: AppThunk | undefined;
    let hasReplaced = false;
    async function send({ config }: RootState) {
      const user = await dispatch(withoutDenied(await accountSession(config).getCurrentUser()));
      const owner = oauth(config).oAuthStorageHandler.getTokenOwner();
      // In the middle of a login elsewhere, the device still holds the token of the customer before.
      if (owner && !user.anonymous && user.uid && plainName(user.uid) !== owner) await whenTabsLoggedIn();
      cardLogin = await loginOfLinkedCard(user);
      return user;
    }
    function beforeSuccess({ anonymous, uid }: CurrentUser) {
      // The record of a guest may name a user as well.
      if (anonymous || uid) hasReplaced = dispatch(recognizeUser(anonymous ? undefined : uid));
      if (cardLogin && !hasReplaced) dispatch(cardLogin);
    }

    const outcome = await dispatch(read({ type: actiontypes.REQUEST_CURRENT_USER, send, beforeSuccess }));
    // This answer was given up along with the data of the former customer.
    if (hasReplaced) await dispatch(reloadCustomerData());
    if (outcome.state === "done") {
      const data = extractDataFromUser(getState().config, outcome.answer);
      dispatch({ type: actionTypes.SHARED_GET_CURRENT_USER_SUCCESS, data });
    }
    return outcome;
  };
}

/** Whom the back end names where nobody is known to have logged in: when its session denies them, they are a guest. */
function withoutDenied(user: CurrentUser): AppThunk<Promise<CurrentUser>> {
  return async (_dispatch, getState) => {
    const { account, config } = getState();
    const isKnown =
      account.loggedIn || account.customer || oauth(config).oAuthStorageHandler.getOauthTokenFromStorage();
    if (user.anonymous || isKnown) return user;
    const session = await accountSession(config)
      .getSession()
      .catch(() => undefined);
    return session?.loggedIn === false ? { anonymous: true } : user;
  };
}

/** Loads again what depends on who the customer is. It resolves when all is asked for, not answered. */
export function reloadCustomerData(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    // The start may log a customer out, but the first page does not pay for the baskets.
    const baskets = await loadInBackground(() => import("@app/actions/basket/reloadBaskets"));
    if (baskets) dispatch(baskets.reloadBaskets());
    void dispatch(getCurrentUser());
  };
}

/** For a login that has ended without the customer's own logout: it leaves no more behind than that. */
export function dropCustomer(): AppThunk<Promise<void>> {
  return (dispatch) => {
    dispatch(forgetCustomer());
    return dispatch(reloadCustomerData());
  };
}

/** In the phone app the account's price card is logged in along with it. */
async function loginOfLinkedCard({ bonusCardLoginData }: CurrentUser) {
  const { bonuscardNumber: tfNr, bonuscardLastname: lastname } = bonusCardLoginData ?? {};
  if (!environment().isNative || !tfNr || !lastname) return undefined;
  const card = await loadInBackground(() => import("@app/actions/tarifo/loginTarifo"));
  return card?.loginLinkedTarifo({ tfNr, lastname });
}
