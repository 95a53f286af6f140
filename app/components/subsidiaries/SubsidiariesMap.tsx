/*
 * Draws the map page of the store finder, with the same search and the same store data as the list
 * page, since both use useStoreFinder. Stores found by the search replace the markers, and its
 * position becomes the centre of the map. Tapping a marker opens that store's page. A failed load
 * shows a dialog from the finder and, if there are no stores to show, a retry button on the page.
 */
import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { PostalCodeSearch } from "@app/components/shop/PostalCodeSearch";
import { mapMobileToDesktopUrl } from "@app/utils/desktopUrls";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import type { RouteProperties } from "@core/router/RouterContext";
import { MapContainer } from "./MapContainer";
import { SubsidiariesTabnavigation } from "./SubsidiariesTabnavigation";
import { SubsidiaryMap } from "./SubsidiaryMap";
import { useStoreFinder } from "./useStoreFinder";
import "./Subsidiaries.css";

const TITLE = "subsidiaries.subsidiariesMap.title";

/** The store finder as a map. */
export default function SubsidiariesMap({ location }: Pick<RouteProperties, "location">) {
  const { config, locale } = useAppContext();
  // Stores and postal code live in the app's store and are shared with the list, but the position
  // is state of this very call. It is undefined until a search on this page ends, and the map then
  // centres on the country's default.
  const finder = useStoreFinder();
  const title = locale.getMessage(TITLE);
  usePageView(true, { title, level0: title, level1: title });
  // Only a remembered postal code holds this back, because that starts a search of its own. Unlike
  // on the list page, stores already held do not.
  useWhenShown(() => !finder.postalCode && finder.loadAll());

  const canonical = mapMobileToDesktopUrl(config, location.pathname);
  // The map is left out while there are no stores, so it is first set up when some have arrived.
  return (
    <TitleBarContainer
      loading={finder.loading}
      metaData={{ title, noIndex: false, noFollow: false, canonical, bodyScope: "SubsidiariesMap" }}
    >
      <div className="subsidiaries">
        <Headline type="h2" className="subsidiaries__title" code={TITLE} />
        <PostalCodeSearch {...finder.search} />
        {finder.noneIsNear && (
          <Message
            tagName="p"
            className="contentbox contentbox--noborder info-message"
            code="error.message.noSubsidiariesFound"
          />
        )}
        <SubsidiariesTabnavigation activeTab={1} navigateToList={() => finder.open("subsidiaries")} />
        {finder.isLost && <LoadFailure className="empty-state" onRetry={finder.loadAll} />}
        {finder.stores.length > 0 && (
          <MapContainer>
            <SubsidiaryMap
              subsidiaries={finder.stores}
              centerPosition={finder.position}
              onStoreSelected={(code) => finder.open(`subsidiaries/${code}`)}
            />
          </MapContainer>
        )}
      </div>
    </TitleBarContainer>
  );
}
