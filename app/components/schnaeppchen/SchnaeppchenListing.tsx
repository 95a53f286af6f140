/*
 * Lists the stores' single pieces on two tabs, all of them or those around a place. The place is
 * the real switch: once the search on the near tab reports one, a geo segment joins the listing
 * request and the order defaults to nearest first. The tab is kept in the app store and the place
 * in listingMemory, so a new mount can start from both. useListing turns these values into the
 * listing, which is drawn as a product list, or as a bare header while there are no pages.
 */
import { getProductListing } from "@app/actions/productlisting/getProductListing";
import { syncProductAndFacetListing } from "@app/actions/productlisting/syncProductAndFacetListing";
import { saveSchnaeppchenListingState } from "@app/actions/schnaeppchen/saveSchnaeppchenListingState";
import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { ListingFailure, PlainTitle, withProductCount } from "@app/components/productlisting/ListingNotices";
import { listingMemory } from "@app/components/productlisting/listingMemory";
import { ProductList } from "@app/components/productlisting/ProductList";
import { useListing } from "@app/components/productlisting/useListing";
import { oldSearchParam, withFunctionalAdjustPath } from "@app/routing/AdjustPathRoute";
import type { ScreenProps } from "@app/routing/RouteConfig";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getCategoryDataFromMatch, hotdealsCategory, listingParams } from "@app/utils/categoryUrls";
import { redirectTo } from "@app/utils/historyutils";
import { parseUrlQuery, urlMerge } from "@app/utils/linkutils";
import { toParams } from "@app/utils/listingutils";
import { replaceQueryParam } from "@app/utils/urlutils";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import type { Place } from "@core/stores/Position";
import { isEqual } from "es-toolkit";
import { useState } from "react";
import { SchnaeppchenTitlebar } from "./SchnaeppchenTitlebar";

/** The bargains, their filter screens, and one bargain. */
const KEEP_PATHS = /^\/hs?([/?#]|$)/i;
/**
 * Shared by the screen and fetchData, so that both ask for the first page with the same options.
 */
const FIRST_PAGE = { needsOfferIds: true, actionTypeSufix: "_SCHNAEPPCHEN" } as const;

/** The single pieces that the stores sell off: all of them, or those near a place. */
function SchnaeppchenListing({ match, location, history }: ScreenProps) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const { tab } = useAppSelector(
    ({ schnaeppchenlisting }) => schnaeppchenlisting.savedSchnaeppchenListingState,
  );
  const showGeoListing = tab === 1;
  // Only prefills the search field. A known postal code doesn't make a place, as that needs a
  // position too.
  const postalCode = useAppSelector(({ common }) => common.postalCode);
  // The near tab shows all bargains until it has found a place.
  const [place, setPlace] = useState(showGeoListing ? listingMemory.schnaeppchenlisting.place : undefined);

  const { category = hotdealsCategory(config), facets } = listingParams(match.params);
  // Stays undefined without a place, and then the request covers all bargains.
  const geoListingParams = place && geoSegment(config, place);
  const params = toParams(place ? nearestFirst(location.search) : location.search);
  const listing = useListing(
    "schnaeppchenlisting",
    { ...FIRST_PAGE, category, facets, params, geoListingParams },
    KEEP_PATHS,
  );
  const { listingData, isLoading, firstPage } = listing;
  const pageTitle = locale.getMessage("schnaeppchen.schnaeppchen");
  const title = withProductCount(pageTitle, listingData.productCount);

  usePageView(true, { title: pageTitle, level0: pageTitle, level1: pageTitle });

  // Memory, state and listing have to change together: the next mount starts from the memory, and
  // the state shapes the request. The call to renew also covers a retry for the same place, where
  // the request itself stays the same.
  function listAround(newPlace?: Place) {
    listingMemory.schnaeppchenlisting.place = newPlace;
    setPlace(newPlace);
    listing.renew();
  }

  // Choosing the near tab only saves the tab; the list stays as it is until the search there
  // reports a place. Going back to all bargains drops the place at once.
  function setGeoListSelected(isNear: boolean) {
    // Without this, choosing the tab that is already open would save the state again and, for all
    // bargains, load the listing anew.
    if (isNear === showGeoListing) return;
    // The place is still the old one here, so on the way back to all bargains its position is
    // saved together with tab 0.
    dispatch(saveSchnaeppchenListingState(isNear ? 1 : 0, place?.position ?? null));
    if (!isNear) listAround(undefined);
  }

  // Hands the current listing over to the filter state before leaving. The filter path carries the
  // category and, with a place, the geo segment, so the filters work on the same selection.
  function openFilters() {
    dispatch(syncProductAndFacetListing("schnaeppchenlisting", "SCHNAEPPCHEN"));
    const query = showGeoListing ? nearestFirst(location.search) : location.search;
    redirectTo(history, urlMerge(`/hs/facets/${category}`, geoListingParams) + query);
  }

  const filterButton = { text: "schnaeppchen.schnaeppchenListing.filterSort", callback: openFilters };
  const tabs = (
    <SchnaeppchenTitlebar
      initialActiveTab={tab}
      setGeoListSelected={setGeoListSelected}
      postalCode={place ? place.postalCode : postalCode}
      shouldRequestPosition={!place}
      onPostalCodeSet={(found) => dispatch(setPostalCodeAction(found))}
      onPositionReceived={(position, postalCode) => {
        const newPlace = { position, postalCode };
        // The same place can be reported again, and loading it twice would be wasted. It is
        // compared by value, as newPlace is a new object each time. After a failure even an equal
        // place goes through, which makes searching again a way to retry.
        if (firstPage.failure || !isEqual(newPlace, place)) listAround(newPlace);
      }}
    />
  );
  return (
    <TitleBarContainer
      buttons={{ back: {}, right1: listingData.hasProductsInStore ? filterButton : undefined }}
      metaData={{ title: pageTitle, noFollow: false, bodyScope: listingData.restType }}
      loading={isLoading}
    >
      <div
        className="productlisting"
        data-tracking-scope="Category"
        data-tracking-code={config.get("schnaeppchenCategory")?.toUpperCase()}
      >
        {listingData.pageCount ? (
          <ProductList {...listing} title={title} productUrl="/h/" tabNavigationContent={tabs} />
        ) : (
          <div className="productlist__header">
            {firstPage.failure && <div className="tabnavigation">{tabs}</div>}
            <PlainTitle title={title} />
          </div>
        )}
        {firstPage.failure && <ListingFailure onRetry={listing.renew} />}
      </div>
    </TitleBarContainer>
  );
}

/**
 * Longitude comes before latitude. Position 15.4 / 47.1 with a radius of 50, postal code 8010 and
 * the facet "geo" gives "15.4-47.1-50-8010-geo".
 */
const geoSegment = (config: Config, { position: { lng, lat }, postalCode }: Place) =>
  [lng, lat, config.get("schnaeppchenSearchRadius"), postalCode, config.get("geoFacet")].join("-");

/** Unless the customer has chosen another order. */
const nearestFirst = (search: string) =>
  parseUrlQuery(search, "selectedSortBy") ? search : replaceQueryParam(search, "selectedSortBy", "geoNear");

const Screen = withFunctionalAdjustPath({
  component: SchnaeppchenListing,
  checkFacetsPath: true,
  replaceQueryParams: [oldSearchParam],
});

// Loads the first page without the component. No place is passed, so the request is for all
// bargains, whatever tab was saved.
Screen.fetchData = (store, match) => {
  const { config } = store.getState();
  const { facets, params } = getCategoryDataFromMatch(config, match);
  return store.dispatch(
    getProductListing({ ...FIRST_PAGE, category: hotdealsCategory(config), facets, params }),
  );
};

export default Screen;
