import { checkSession } from "@app/actions/common/session";
import type { AppRequest } from "@app/actions/requests";
import { accountSession } from "@app/api/accountSession";
import type { AppThunk } from "@app/reducer/reducers";

/**
 * For requests that need a login. When one fails because the session has run out, the shop learns that, and the
 * guard of the screen leads to the login.
 */
export function forCustomer<Answer>(request: AppRequest<Answer>): AppRequest<Answer> {
  return async (dispatch, getState) => {
    const outcome = await dispatch(request);
    const isRefused = outcome.state === "failed" && !outcome.failure.unanswered;
    if (isRefused && getState().account.loggedIn) {
      dispatch(noticeEndedSession()).catch(() => undefined);
    }
    return outcome;
  };
}

/**
 * Asks quietly first: a session check that fails itself would show the customer as logged out. Tells whether the
 * session has ended.
 */
export function noticeEndedSession(): AppThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const { loggedIn } = await accountSession(getState().config).getSession();
    if (!loggedIn) await dispatch(checkSession()).catch(() => undefined);
    return !loggedIn;
  };
}
