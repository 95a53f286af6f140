import { closeModal } from "@app/actions/modal";
import { whenEnded } from "@app/actions/requests";
import { showError } from "@app/actions/showError";
import { actiontypes } from "@app/actiontypes";
import { accountSession } from "@app/api/accountSession";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { outcomeOf, readableFailure } from "@core/requests/outcome";
import { storage } from "@core/storage/storage";
import { oauth } from "@shared/api/oauth";
import { reloadCustomerData } from "./currentUser";
import { basketChanges, forgetCustomer, noteEnd } from "./customer";

const OPEN_MARK = "logoutOpen";
/** Milliseconds after which a change of a basket that hangs keeps nobody logged in. */
const PATIENCE = 10_000;

/** By store. A second press sends nothing while the back end is asked. A login takes its place. */
const running = new WeakMap<() => RootState, object>();

export function logoutAction(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (running.has(getState)) return;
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

/**
 * True from the press until the back end has confirmed the logout, also after a reload: it may still hold the session
 * of a customer whom the shop shows as logged out. Who presses and closes the page is logged out at the next start.
 */
export const isLogoutOpen = () => storage.local().has(OPEN_MARK);

/** Before the back end is asked who is logged in: a customer who has left must not come back that way. */
export function repeatOpenLogout(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (isLogoutOpen() && !running.has(getState)) await dispatch(endSession());
  };
}

/** A login has ended the session that the logout could not end, or not yet; what it had left behind goes too. */
export function dropOpenLogout(): AppThunk {
  return (dispatch, getState) => {
    running.delete(getState);
    if (isLogoutOpen()) dispatch(forgetCustomer());
    storage.local().remove(OPEN_MARK);
  };
}

function endSession(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config, locale } = getState();
    const { oAuthStorageHandler, storeAnonymousOauthToken } = oauth(config);
    const owner = oAuthStorageHandler.getTokenOwner();
    const token = oAuthStorageHandler.getOauthTokenFromStorage();
    const own = {};
    running.set(getState, own);
    storage.local().set(OPEN_MARK, true);
    // What arrived after the logout would lie in the next customer's cart.
    const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE));
    await Promise.race([dispatch(whenEnded(basketChanges)), patience]);
    if (running.get(getState) !== own) return;
    // Without the mark another tab has done it, and the session may be the next customer's.
    const { failure } = await outcomeOf(async () => isLogoutOpen() && sendLogout(config), locale);
    if (running.get(getState) !== own) return;
    running.delete(getState);
    // A token can be renewed and a name changed. Where both are new, or the mark is gone, which a renewal leaves,
    // somebody has logged in in another tab.
    const newToken = oAuthStorageHandler.getOauthTokenFromStorage();
    const isOther = oAuthStorageHandler.getTokenOwner() !== owner || !isLogoutOpen();
    if (newToken && newToken !== token && isOther) return;

    if (failure) throw failure;
    storage.local().remove(OPEN_MARK);
    dispatch({ type: actiontypes.REQUEST_LOGOUT_SUCCESS });
    dispatch(forgetCustomer());
    // What the logout has waited for is told of a basket that is gone by now.
    if (getState().modal.notificationType) dispatch(closeModal());
    // The session check has done it, as no token of the customer was left, or none had come yet.
    if (!token) noteEnd();
    const reloading = dispatch(reloadCustomerData());
    await storeAnonymousOauthToken().catch(() => undefined);
    await reloading;
  };
}

/** A refusal does no harm where the session has ended by itself. */
async function sendLogout(config: Config): Promise<void> {
  const api = accountSession(config);
  try {
    await api.logout();
  } catch (failure) {
    const session = await api.getSession().catch(() => undefined);
    if (session?.loggedIn !== false) throw failure;
  }
}
