/*
 * Draws the screen for a logged-in card, and otherwise tries the stored one first. The indicator
 * covers that attempt, and only when it has ended without a login does the redirect to /tarifo
 * follow.
 */
import { getCurrentUser } from "@app/actions/account/currentUser";
import { loginTarifo } from "@app/actions/tarifo/loginTarifo";
import { storedCard } from "@app/actions/tarifo/storedCard";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { useWhenShown } from "@core/react/useWhenShown";
import { useLoad } from "@core/requests/useLoad";
import { Redirect } from "@core/router/Redirect";
import { Route } from "@core/router/Route";
import type { GuardProps } from "./GuardProps";

/** Lets holders in whose price card is logged in, if need be as the device remembers it. */
export function TarifoRoute({ component, ...route }: GuardProps) {
  const dispatch = useAppDispatch();
  const { loggedIn, loading } = useAppSelector(({ tarifo }) => tarifo);
  // Passes false in place of a request when the card is logged in or a login is already running.
  const login = useLoad(!loggedIn && !loading && loginTarifo(storedCard()));
  // Both must have ended, or a holder would be redirected in the middle of a login.
  const loginTarifoCheck = !loading && login.state !== "loading";

  useWhenShown(() => loggedIn && dispatch(getCurrentUser()));

  if (loggedIn) return <Route {...route} component={component} />;
  if (!loginTarifoCheck) return <LoadingIndicator loading />;
  return <Route {...route} render={() => <Redirect to="/tarifo" />} />;
}
