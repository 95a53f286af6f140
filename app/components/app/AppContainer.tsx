import { isOnboardingSkipped } from "@app/actions/onboarding/setOnboardingSkip";
import { checkUpdate } from "@app/actions/update";
import { Header } from "@app/components/header/Header";
import { Sidebar } from "@app/components/menu/Sidebar";
import { SearchLayer } from "@app/components/search/SearchLayer";
import { TopBar } from "@app/components/topbar/TopBar";
import type { RouteConfig, ScreenProps } from "@app/routing/RouteConfig";
import { renderRoutes } from "@app/routing/renderRoutes";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { EnhancedHistory } from "@core/history/types";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useWhenShown } from "@core/react/useWhenShown";
import { matchPath } from "@core/router/matchPath";
import { Redirect } from "@core/router/Redirect";
import type { DeviceStorage } from "@core/storage/types";
import type { Location } from "history";
import { useMemo, useRef, useState } from "react";
import { ContentContainer } from "./ContentContainer";
import { useOverlays } from "./useOverlays";

/** The frame around almost every screen, or the way to the onboarding. */
export function AppContainer(properties: ScreenProps) {
  const { config, storage } = useAppContext();
  const [startsOnboarding] = useState(() => !environment().isSSR && needsOnboarding(config, storage));
  // The server knows nothing of the device and has drawn the frame; that has to be taken over first.
  const isServerMarkup = useServerMarkup();
  return startsOnboarding && !isServerMarkup ? <Redirect push to="/onboarding" /> : <Frame {...properties} />;
}

function needsOnboarding(config: Config, storage: DeviceStorage): boolean {
  return (
    // A shop that could not start has no texts for it, and stays on its error page.
    globalThis.vokCore.isReady === true &&
    config.supports("onboarding") &&
    !isOnboardingSkipped() &&
    !storage.session().get("onboardingCmsFailure")
  );
}

function Frame({ route, location, history }: ScreenProps) {
  const dispatch = useAppDispatch();
  const isSearchOpen = useAppSelector(({ search }) => search.isSearchOpen);
  const overlays = useOverlays();
  const shownLocation = useShownLocation(history, location);
  // The screen has nothing to do with what opens over it.
  const screen = useMemo(
    () => renderRoutes(route.routes, null, { location: shownLocation }),
    [route, shownLocation],
  );

  useWhenShown(() => dispatch(checkUpdate()));
  // Whoever goes back, or follows a push message, wants to see where that leads.
  useNewRecord(shownLocation, () => {
    if (history.getLastAction() === "pop") overlays.closeAll();
    else if (history.getLastAction() === "push" && isSearchOpen) overlays.closeSearchField();
  });

  return (
    <div className="app-container">
      <TopBar />
      <Header overlays={overlays} />
      <div className="main">
        <Sidebar overlays={overlays} />
        <SearchLayer isOpen={isSearchOpen} />
        <ContentContainer
          history={history}
          location={shownLocation}
          page={pageOf(route, shownLocation)}
          isCovered={isSearchOpen}
        >
          {screen}
        </ContentContainer>
      </div>
    </div>
  );
}

/** The pattern of the address's route, where all its addresses are one page. */
function pageOf({ routes = [] }: RouteConfig, { pathname }: Location): string | undefined {
  const matches = ({ path = "*", exact, strict }: RouteConfig) =>
    matchPath(pathname, { path, exact, strict });
  const page = routes.find((entry) => entry.isOnePage && matches(entry));
  // An earlier entry may take the address.
  return page && routes.find(matches) === page ? page.path : undefined;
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
