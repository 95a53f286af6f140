/*
 * Holds the cart back while the shop core is not ready or the page still counts as server markup,
 * then draws it or redirects home.
 */
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { useAppContext } from "@core/react/AppContext";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { Redirect } from "@core/router/Redirect";
import { Route } from "@core/router/Route";
import type { GuardProps } from "./GuardProps";

/** Shows the cart only where the back end has switched the checkout on. */
export function CartRoute({ component, ...route }: GuardProps) {
  const { config } = useAppContext();
  const isServerMarkup = useServerMarkup();

  // Stands before the config check, so that a page still starting shows the indicator and is not
  // redirected.
  if (!globalThis.vokCore.isReady || isServerMarkup) return <LoadingIndicator loading />;
  if (!config.supports("checkout")) return <Route {...route} render={() => <Redirect to="/" />} />;
  return <Route {...route} component={component} />;
}
