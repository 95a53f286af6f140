/*
 * Draws the list page of the store finder from what useStoreFinder returns. The search field hands
 * the places it finds to the finder, the finder loads stores and decides whether the near ones or
 * all are shown, and the page draws the outcome with its messages. Tabs and list entries lead
 * onwards through the finder's open, which keeps a wanted appointment in the address.
 */
import { getSubsidiaries } from "@app/actions/subsidiaries";
import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { PostalCodeSearch } from "@app/components/shop/PostalCodeSearch";
import { ShopList } from "@app/components/shop/ShopList";
import type { ShopStore } from "@app/store/configureStore";
import { mapMobileToDesktopUrl } from "@app/utils/desktopUrls";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import type { RouteProperties } from "@core/router/RouterContext";
import { SubsidiariesTabnavigation } from "./SubsidiariesTabnavigation";
import { useStoreFinder } from "./useStoreFinder";
import "./Subsidiaries.css";

const TITLE = "subsidiaries.subsidiariesOverview.title";
const INFO_LINE = { tagName: "p", className: "contentbox contentbox--noborder info-message" } as const;

/** The store finder as a list: the stores near the customer, or all of them. */
export default function Subsidiaries({ location }: Pick<RouteProperties, "location">) {
  const { config, locale } = useAppContext();
  // With a remembered postal code, a near search for 8010 and one store found, showsNear is true
  // and the info line names 8010. If that search finds none, showsNear is false, noneIsNear is
  // true, and the list falls back to all stores below the message.
  const finder = useStoreFinder();
  const title = locale.getMessage(TITLE);
  usePageView(true, { title, level0: title, level1: title });
  // needsAll is false while a postal code is remembered, or while all stores are held or on their
  // way, so returning to this screen does not ask for them twice.
  useWhenShown(() => finder.needsAll && finder.loadAll());

  const desktopUrl = mapMobileToDesktopUrl(config, location.pathname) ?? undefined;
  return (
    <TitleBarContainer
      loading={finder.loading}
      metaData={{ title, noIndex: false, noFollow: false, canonical: desktopUrl, bodyScope: "Subsidiaries" }}
    >
      <div className="subsidiaries">
        <Headline type="h1" className="subsidiaries__title" code={TITLE} />
        <PostalCodeSearch {...finder.search} />
        {finder.showsNear && (
          <Message
            {...INFO_LINE}
            code="subsidiaries.subsidiariesOverview.successMessage"
            messageParams={[String(finder.nearPostalCode)]}
          />
        )}
        {finder.noneIsNear && <Message {...INFO_LINE} code="error.message.noSubsidiariesFound" />}
        <SubsidiariesTabnavigation navigateToMap={() => finder.open("subsidiaries/map")} />
        {finder.isLost && <LoadFailure className="empty-state" onRetry={finder.loadAll} />}
        <ShopList shops={finder.stores} onEntrySelected={(code) => finder.open(`subsidiaries/${code}`)} />
        <Footer desktopUrl={desktopUrl} />
      </div>
    </TitleBarContainer>
  );
}

// Returns what the dispatch returns, so that a caller can wait for it. It loads all stores,
// whatever postal code is remembered.
Subsidiaries.fetchData = (store: ShopStore) => store.dispatch(getSubsidiaries());
