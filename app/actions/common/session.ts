import { dropCustomer } from "@app/actions/account/customer";
import { hasLogoutFailed, logoutAction, repeatFailedLogout } from "@app/actions/account/logout";
import { read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { accountSession } from "@app/api/accountSession";
import { common } from "@app/api/common";
import type { AppThunk } from "@app/reducer/reducers";
import type { SessionAnswer } from "@core/account/types";
import { type Failure, readableFailure } from "@core/requests/outcome";
import { oauth } from "@shared/api/oauth";

/**
 * Asks once, when the shop starts, whether the customer is logged in and how many items they keep. When the
 * tokens on the device say otherwise, the session check decides.
 */
export function getInitialSessionData(): AppThunk<Promise<SessionAnswer>> {
  return async (dispatch, getState) => {
    if (hasLogoutFailed()) return dispatch(checkSession());
    const { config } = getState();
    const { oAuthStorageHandler } = oauth(config);
    const hasUserToken = Boolean(oAuthStorageHandler.getOauthTokenFromStorage());
    const hasAnonymousToken = Boolean(oAuthStorageHandler.getAnonymousOauthTokenFromStorage());

    const { answer: session, failure } = await dispatch(
      read({
        type: actiontypes.REQUEST_INITIALSESSIONDATA,
        send: () => common(config).getInitialSessionData(),
      }),
    );
    if (!session) throw failure;
    const tokensMatch = hasUserToken === session.loggedIn && hasAnonymousToken !== session.loggedIn;
    return tokensMatch ? session : dispatch(checkSession());
  };
}

/**
 * Makes the back end's session and the tokens on the device agree; outside the checkout a session without the
 * customer's token ends. Rejects when no session can be relied on.
 */
export function checkSession(): AppThunk<Promise<SessionAnswer>> {
  return async (dispatch, getState) => {
    const { config, account } = getState();
    const { oAuthStorageHandler, storeAnonymousOauthToken } = oauth(config);
    const fail = (data?: Failure | SessionAnswer) =>
      dispatch({ type: actiontypes.CHECK_SESSION_FAILURE, data });

    dispatch({ type: actiontypes.CHECK_SESSION });
    let session: SessionAnswer;
    try {
      await dispatch(repeatFailedLogout());
      session = await accountSession(config).getSession();
    } catch (failure) {
      fail(readableFailure(failure, getState().locale));
      throw failure;
    }

    const hasToken = Boolean(oAuthStorageHandler.getAccessToken());
    if (session.loggedIn) {
      const hasOnlyUserToken = hasToken && !oAuthStorageHandler.getAnonymousOauthTokenFromStorage();
      if (hasOnlyUserToken || isInCheckout()) {
        dispatch({ type: actiontypes.CHECK_SESSION_SUCCESS });
        return session;
      }
      fail();
      void dispatch(logoutAction());
      return Promise.reject();
    }

    // The session has run out, or the customer has logged out in another tab.
    if (account.loggedIn && !isInCheckout()) void dispatch(dropCustomer());
    if (hasToken) {
      if (!isInCheckout()) oAuthStorageHandler.removeOauthToken();
      fail(session);
      return session;
    }
    fail();
    storeAnonymousOauthToken().catch(() => undefined);
    return Promise.reject();
  };
}

/** The thank-you page no longer counts: the order is placed. */
function isInCheckout(): boolean {
  return location.href.includes("/checkout/") && !location.href.includes("/checkout/thankyou");
}
