/*
 * Draws the root of the shop. It gathers configuration, locale, history and storage into one
 * context for everything below, chooses the screen by the current location and sets the modals
 * beside it. Once mounted, it takes over the host page a single time, which also ends the state of
 * the first drawing over the server's markup.
 */
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { ErrorBoundary } from "@app/components/error/ErrorBoundary";
import { Modals } from "@app/components/modal/Modals";
import { createRoutes } from "@app/routes";
import { renderRoutes } from "@app/routing/renderRoutes";
import { useAppSelector } from "@app/store/hooks";
import { environment } from "@core/environment";
import { AppContext } from "@core/react/AppContext";
import { repeatEarlyEntries } from "@core/react/repeatEarlyEntries";
import { useRouter } from "@core/router/RouterContext";
import { storage } from "@core/storage/storage";
import { useEffect, useMemo } from "react";
import { useFeatureListChanges } from "./useFeatureListChanges";

/** The root of all screens. */
export function App() {
  const { history, location } = useRouter();
  const config = useAppSelector((state) => state.config);
  const locale = useAppSelector((state) => state.locale);
  const isClearingCache = useAppSelector(
    ({ caches }) => caches.clearSiteCacheLoading || caches.clearSiteVarnishLoading,
  );
  const keyForRemount = useFeatureListChanges(config);
  // Readers of a context are drawn again whenever its value is a new object, so this one changes
  // only with one of its parts. The storage is a constant of its module.
  const context = useMemo(() => ({ config, locale, history, storage }), [config, locale, history]);

  // Effects do not run on the server, so the function may use the document.
  useEffect(takeOverPage, []);

  return (
    <AppContext value={context}>
      <ErrorBoundary>
        {/* A new key mounts every screen anew with the changed features. */}
        <div
          key={keyForRemount}
          className={`react-container ${(config.get("countryCode") ?? "").toLowerCase()}`}
        >
          <LoadingIndicator loading={Boolean(isClearingCache)} />
          {renderRoutes(createRoutes(config), null, { location })}
          <Modals />
        </div>
      </ErrorBoundary>
    </AppContext>
  );
}

/** The shop is drawn: the host page's own indicator goes, and the phone's web view keeps still behind it. */
function takeOverPage() {
  const hostIndicator = document.getElementById("fallback_loading_indicator");
  if (hostIndicator) hostIndicator.style.display = "none";

  if (environment().isNative) {
    for (const element of [document.documentElement, document.body]) {
      element.setAttribute("style", "height: 100vh; transform: translateZ(0);");
    }
  }
  // The flag has to be read before it is reset, or the early entries would never be repeated.
  if (environment().initialSSRClientRender) repeatEarlyEntries();
  environment().initialSSRClientRender = false;
}
