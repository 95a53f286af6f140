import { checkSession } from "@app/actions/common/session";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import type { RootState } from "@app/reducer/reducers";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { useNewRecord } from "@core/react/useNewRecord";
import { useWhenShown } from "@core/react/useWhenShown";
import { Redirect } from "@core/router/Redirect";
import { Route } from "@core/router/Route";
import { useLocation } from "@core/router/RouterContext";
import { useState } from "react";
import { useStore } from "react-redux";
import type { GuardProps } from "./GuardProps";

/** Lets customers in who are logged in, and sends the others to the login of the account screen. */
export function AuthenticatedRoute({ component, ...route }: GuardProps) {
  const { pathname } = useLocation();
  const accountLoggedIn = useAppSelector(({ account }) => account.loggedIn);
  const checkSessionDone = useSessionCheck(accountLoggedIn);

  if (!accountLoggedIn && !checkSessionDone) return <LoadingIndicator loading />;

  // The login on the way from the cart works in reverse: who is logged in has no business there.
  const isCartLogin = pathname === "/cart/mycart";
  if (isCartLogin !== accountLoggedIn) return <Route {...route} component={component} />;
  return <Route {...route} render={() => <Redirect to={isCartLogin ? "/cart" : "/account"} />} />;
}

/** Asks the back end for the session unless it is known or already being asked for; true once that has ended. */
function useSessionCheck(accountLoggedIn: boolean): boolean {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const accountLoggedInLoading = useAppSelector(({ account }) => account.loggedInLoading);
  const [isDone, setDone] = useState(false);

  useWhenShown(() => {
    // A page from the server is first drawn with the server's state, which knows no session.
    const { loggedIn, loggedInLoading } = store.getState().account;
    // A refused session is no failure here: the account slice tells how it ended.
    if (!loggedIn && !loggedInLoading) dispatch(checkSession()).catch(() => undefined);
  });
  useNewRecord(accountLoggedInLoading, () => {
    if (!accountLoggedInLoading) setDone(true);
  });
  // A logout needs no check to be believed, and none follows it.
  useNewRecord(accountLoggedIn, () => setDone(true));

  return isDone;
}
