import { reloadCustomerData } from "@app/actions/account/currentUser";
import { isInCheckout, recognizeCustomer } from "@app/actions/account/customer";
import { isLogoutOpen, logoutAction, repeatOpenLogout } from "@app/actions/account/logout";
import { read, whenEnded } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { accountSession } from "@app/api/accountSession";
import { common } from "@app/api/common";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import type { SessionAnswer } from "@core/account/types";
import { type Failure, readableFailure } from "@core/requests/outcome";
import { isTabLoggingIn, whenTabsLoggedIn } from "@core/tabLocks";
import { actionTypes } from "@shared/actionTypes";
import { oauth } from "@shared/api/oauth";
import { OauthToken } from "@shared/utils/SSRLocalStorage";

/**
 * Asks once, when the shop starts, whether the customer is logged in and how many items they keep. When the
 * tokens on the device say otherwise, the session check decides.
 */
export function getInitialSessionData(): AppThunk<Promise<SessionAnswer>> {
  return async (dispatch, getState) => {
    if (isLogoutOpen()) return dispatch(checkSession());
    const { config } = getState();
    const { answer: session, failure } = await dispatch(
      read({
        type: actiontypes.REQUEST_INITIALSESSIONDATA,
        send: () => dispatch(askWhenSettled(common(config).getInitialSessionData)),
      }),
    );
    if (!session) {
      if (failure) dispatch(keepLogin(failure));
      throw failure;
    }
    // Another tab may have changed them while the answer was on its way.
    const { oAuthStorageHandler } = oauth(config);
    const hasUserToken = Boolean(oAuthStorageHandler.getOauthTokenFromStorage());
    const hasAnonymousToken = Boolean(oAuthStorageHandler.getAnonymousOauthTokenFromStorage());
    const tokensMatch = hasUserToken === session.loggedIn && hasAnonymousToken !== session.loggedIn;
    if (!tokensMatch) return dispatch(checkSession());
    dispatch(followSession(session));
    return session;
  };
}

/** By store: where the last check has ended a session. One that is still there after that is left to the back end. */
const endedSessions = new WeakSet<() => RootState>();

/**
 * Makes the back end's session and the tokens on the device agree; outside the checkout a session without the
 * customer's token ends. Rejects when no session can be relied on.
 */
export function checkSession(): AppThunk<Promise<SessionAnswer>> {
  return async (dispatch, getState) => {
    const { config } = getState();
    const { oAuthStorageHandler, storeAnonymousOauthToken } = oauth(config);
    const fail = (data?: Failure | SessionAnswer) =>
      dispatch({ type: actiontypes.CHECK_SESSION_FAILURE, data });

    dispatch({ type: actiontypes.CHECK_SESSION });
    let session: SessionAnswer;
    try {
      session = await dispatch(askWhenSettled(accountSession(config).getSession));
    } catch (reason) {
      const failure = readableFailure(reason, getState().locale);
      if (!dispatch(keepLogin(failure))) fail(failure);
      throw reason;
    }

    const hasToken = Boolean(oAuthStorageHandler.getAccessToken());
    if (session.loggedIn) {
      const hasOnlyUserToken = hasToken && !oAuthStorageHandler.getAnonymousOauthTokenFromStorage();
      if (hasOnlyUserToken || isInCheckout()) {
        dispatch(followSession(session));
        dispatch({ type: actiontypes.CHECK_SESSION_SUCCESS });
        endedSessions.delete(getState);
        return session;
      }
      fail();
      // A login in another tab may still be on its way to its token.
      if (!endedSessions.has(getState) && !(await isTabLoggingIn())) {
        endedSessions.add(getState);
        void dispatch(logoutAction());
      }
      return Promise.reject();
    }
    endedSessions.delete(getState);

    // The session has run out, or the customer has logged out in another tab.
    dispatch(followSession(session));
    if (hasToken) {
      fail(session);
      return session;
    }
    fail();
    storeAnonymousOauthToken().catch(() => undefined);
    return Promise.reject();
  };
}

/**
 * No answer is not "logged out", and no login either: what the page knows stays. The device speaks where the page has
 * heard nothing yet, or where another tab has replaced its customer since. Tells whether a login is kept.
 */
function keepLogin({ unanswered }: Failure): AppThunk<boolean> {
  return (dispatch, getState) => {
    const { account, config } = getState();
    const { oAuthStorageHandler } = oauth(config);
    const owner = oAuthStorageHandler.getTokenOwner();
    const isOther = account.customer !== owner;
    const isReplaced = isOther && account.customer;
    if (isReplaced) dispatch(replaceCustomer(owner ?? ""));

    const isOnDevice = isOther && oAuthStorageHandler.getOauthTokenFromStorage();
    const hasLogin = (account.loggedIn && !isReplaced) || isOnDevice;
    const isKept = Boolean(unanswered && hasLogin && !isLogoutOpen());
    if (isKept) dispatch({ type: actiontypes.CHECK_SESSION_SUCCESS });
    return isKept;
  };
}

/** Another tab may log this customer out, and the next one in. */
export function followOtherTabs(): AppThunk {
  return (dispatch) =>
    window.addEventListener("storage", ({ key }) => {
      if (key === OauthToken) void dispatch(followDevice());
    });
}

function followDevice(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config, account } = getState();
    const owner = oauth(config).oAuthStorageHandler.getTokenOwner();
    if (account.customer === owner) return;
    await dispatch(checkSession()).catch(() => undefined);
    // Where nobody had to be forgotten, nothing was loaded anew.
    if (!account.customer && getState().account.loggedIn) await dispatch(reloadCustomerData());
  };
}

/** The checkout puts the end of a session off, so whoever leaves it may still have data of that customer. */
export function endPutOffSession(): AppThunk {
  return (dispatch, getState) => {
    const { customer, loggedIn } = getState().account;
    if (customer && !loggedIn) dispatch(checkSession()).catch(() => undefined);
  };
}

/** Only the device knows the name of the customer whose session it is. */
function followSession({ loggedIn }: SessionAnswer): AppThunk {
  return (dispatch, getState) => {
    const owner = loggedIn ? oauth(getState().config).oAuthStorageHandler.getTokenOwner() : "";
    if (owner !== null) dispatch(replaceCustomer(owner));
  };
}

function replaceCustomer(username: string): AppThunk {
  return (dispatch) => {
    if (dispatch(recognizeCustomer(username))) void dispatch(reloadCustomerData());
  };
}

/** In the middle of a login the back end knows a customer whose token is still to come: that is no odd session. */
function askWhenSettled<Answer>(ask: () => Promise<Answer>): AppThunk<Promise<Answer>> {
  return async (dispatch, getState) => {
    async function hasEnded() {
      const hasWaitedHere = await dispatch(whenEnded([actiontypes.REQUEST_LOGIN, actionTypes.SHARED_LOGIN]));
      return (await whenTabsLoggedIn()) || hasWaitedHere;
    }
    await hasEnded();
    await dispatch(repeatOpenLogout());
    // Any tab may log somebody in or out meanwhile.
    const { oAuthStorageHandler } = oauth(getState().config);
    const login = () => `${getState().account.loggedIn} ${oAuthStorageHandler.getOauthTokenFromStorage()}`;
    const before = login();
    const session = await ask();
    const isOvertaken = (await hasEnded()) || login() !== before;
    return isOvertaken ? dispatch(askWhenSettled(ask)) : session;
  };
}
