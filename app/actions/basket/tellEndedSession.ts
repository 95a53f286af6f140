import { ENDED_MARK, noteKnownEnd } from "@app/actions/account/customer";
import { noticeEndedSession } from "@app/actions/account/forCustomer";
import { isLogoutOpen } from "@app/actions/account/logout";
import { whenEnded } from "@app/actions/requests";
import { showErrorInTurn } from "@app/actions/showError";
import type { AppThunk } from "@app/reducer/reducers";
import { storage } from "@core/storage/storage";
import { actionTypes } from "@shared/actionTypes";

/** Milliseconds after which it may be somebody else who looks. */
const DAY = 24 * 3_600_000;

/** A customer's baskets go with their session, and come back with the login. Who looks for them is told so, once. */
export function tellEndedSession(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { account, locale } = getState();
    if (account.loggedIn) await dispatch(noticeEndedSession()).catch(() => undefined);
    // A refused token ends in a logout that tells it by itself, unless it fails.
    if (await dispatch(whenEnded([actionTypes.SHARED_LOGOUT]))) return;
    const endedAt = Number(storage.local().get(ENDED_MARK));
    // Whose logout is still on its way has asked for it.
    if (Date.now() - endedAt > DAY || isLogoutOpen()) return;
    noteKnownEnd();
    showErrorInTurn("notification.hint.title", locale.getMessage("notification.logout.message"));
  };
}
