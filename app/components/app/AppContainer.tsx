import { checkUpdate } from "@app/actions/update";
import type { ScreenProps } from "@app/routing/RouteConfig";
import { renderRoutes } from "@app/routing/renderRoutes";
import { useAppDispatch } from "@app/store/hooks";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import { Redirect } from "@core/router/Redirect";
import type { DeviceStorage } from "@core/storage/types";
import type { Location } from "history";
import { useEffect, useRef, useState } from "react";

/** The frame around almost every screen. */
export function AppContainer({ route, location, history }: ScreenProps) {
  const { config, storage } = useAppContext();
  const dispatch = useAppDispatch();
  const shownLocation = useShownLocation(history, location);
  const [startsOnboarding] = useState(() => !environment().isSSR && needsOnboarding(config, storage));

  useEffect(() => {
    if (!startsOnboarding) dispatch(checkUpdate());
  }, [dispatch, startsOnboarding]);

  if (startsOnboarding) return <Redirect push to="/onboarding" />;
  return (
    <div className="app-container">
      <div className="main">{renderRoutes(route.routes, null, { location: shownLocation })}</div>
    </div>
  );
}

function needsOnboarding(config: Config, storage: DeviceStorage): boolean {
  return (
    config.supports("onboarding") &&
    storage.local().get("skipOnboarding") !== true &&
    !storage.session().get("onboardingCmsFailure")
  );
}

/** An address that is corrected without drawing leaves the shown screen as it is. */
function useShownLocation(history: EnhancedHistory, location: Location): Location {
  const newest = useRef(location);
  const shown = useRef(location);
  if (newest.current !== location) {
    newest.current = location;
    if (history.shouldRender()) shown.current = location;
  }
  return shown.current;
}
