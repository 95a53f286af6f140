import { takeEndedSession } from "@app/actions/account/customer";
import { noticeEndedSession } from "@app/actions/account/forCustomer";
import { showErrorInTurn } from "@app/actions/showError";
import type { AppThunk } from "@app/reducer/reducers";

/** A customer's baskets go with their session, and come back with the login. Who looks for them is told so, once. */
export function tellEndedSession(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { account, locale } = getState();
    if (account.loggedIn) await dispatch(noticeEndedSession()).catch(() => undefined);
    if (takeEndedSession())
      showErrorInTurn("notification.hint.title", locale.getMessage("notification.logout.message"));
  };
}
