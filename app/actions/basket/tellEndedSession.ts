import { ENDED_MARK } from "@app/actions/account/customer";
import { noticeEndedSession } from "@app/actions/account/forCustomer";
import { showErrorInTurn } from "@app/actions/showError";
import type { AppThunk } from "@app/reducer/reducers";
import { storage } from "@core/storage/storage";

/** A customer's baskets go with their session, and come back with the login. Who looks for them is told so, once. */
export function tellEndedSession(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { account, locale } = getState();
    if (account.loggedIn) await dispatch(noticeEndedSession()).catch(() => undefined);
    if (!storage.local().has(ENDED_MARK)) return;
    storage.local().remove(ENDED_MARK);
    showErrorInTurn("notification.hint.title", locale.getMessage("notification.logout.message"));
  };
}
