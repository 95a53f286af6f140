/*
 * Draws the listing screen for categories, searches and combinations of them. The address is split
 * into category, facets and query; useListing turns these into products, a loading state or an
 * error, and describeListing derives the titles, metadata and tracking data from the result. The
 * screen then shows a final error, the list, or a substitute that offers a retry or says that
 * nothing was found. A redirect sent along with the first page can replace the screen altogether.
 * The exported component is wrapped so that old forms of the address are corrected.
 */
import { getNavigation } from "@app/actions/navigation";
import { getProductListing } from "@app/actions/productlisting/getProductListing";
import { syncProductAndFacetListing } from "@app/actions/productlisting/syncProductAndFacetListing";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { oldSearchParam, withFunctionalAdjustPath } from "@app/routing/AdjustPathRoute";
import type { ScreenProps } from "@app/routing/RouteConfig";
import { categoriesMappingSelector } from "@app/selectors/navigation";
import { selectSearchAlternatives } from "@app/selectors/productlisting";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getCategoryDataFromMatch } from "@app/utils/categoryUrls";
import { redirectTo, replaceUrl } from "@app/utils/historyutils";
import { sanitize } from "@app/utils/linkutils";
import { searchTermOf, toParams } from "@app/utils/listingutils";
import { isAbsoluteUrl, openInNewWindow } from "@app/utils/urlutils";
import { shopPath } from "@core/history/redirectTo";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { describeListing } from "./describeListing";
import { ListingFailure, NothingFound, PlainTitle, withProductCount } from "./ListingNotices";
import { ProductList } from "./ProductList";
import { SearchAlternatives } from "./SearchAlternatives";
import { type Listing, useListing } from "./useListing";

/** Listings and their filter screens, products and bargains, categories. */
const KEEP_PATHS = /^\/[sph]([/?#]|$)|-c\d/i;

/** The products of a category, of a search term or of both, with the filters and the order of the address. */
function ProductListing({ match, location, history }: ScreenProps) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const categories = useAppSelector(categoriesMappingSelector);
  const alternatives = useAppSelector(selectSearchAlternatives);

  const { category, categoryCode, facets } = getCategoryDataFromMatch(config, match);
  const params = toParams(location.search);
  // The suffix does more than name the actions: with "_SEARCH", useListing treats a failure as
  // final only when the back end refuses the category. Other failures leave error undefined, and
  // NoResult offers a retry.
  const listing = useListing(
    "productlisting",
    { category, facets, params, actionTypeSufix: params ? "_SEARCH" : "" },
    KEEP_PATHS,
  );
  const { listingData, isLoading, error } = listing;
  // While the first page loads, listingData is an empty object, so pageCount is undefined and the
  // count falls back to 0.
  const { pageCount, productCount = 0, hasProductsInStore } = listingData;
  const shown = { location, categoryCode, facets, categories, listingData };
  const { term, title, metaData, pageView } = describeListing(config, locale, shown);
  const listTitle = withProductCount(title, productCount);
  // Any alternative means that the products belong to other terms than the one typed, so
  // SearchAlternatives takes the place of the title.
  const isCorrected = alternatives.length > 0;

  // Both hooks must stay above the early return for errors, since React needs the same hooks in
  // the same order at every drawing.
  usePageView(true, pageView);
  useSearchRedirect(listing);

  function openFilters() {
    dispatch(syncProductAndFacetListing("productlisting"));
    // An empty category adds no segment, which leaves s/facets followed by the query. The query
    // goes along so that the filter screen works on the same search.
    redirectTo(history, `s/facets${category && `/${category}`}${location.search}`);
  }

  // Replaces the whole screen, title bar included.
  if (error) return handlePossibleError(error);
  const filterButton = {
    text: "productlisting.productListing.filterSort",
    dataTrackingCode: "facet",
    callback: openFilters,
  };
  return (
    <TitleBarContainer
      buttons={{ back: {}, right1: hasProductsInStore ? filterButton : undefined }}
      metaData={metaData}
      loading={isLoading}
    >
      <div
        className="productlisting"
        data-tracking-scope={term ? "Search" : "Category"}
        data-tracking-code={searchTermOf(location.search) || categoryCode || "Root"}
      >
        {pageCount && (productCount > 0 || isCorrected) ? (
          <ProductList
            {...listing}
            title={!isCorrected && listTitle}
            searchAlternativesContent={
              isCorrected && (
                <SearchAlternatives term={term} productCount={productCount} alternatives={alternatives} />
              )
            }
            footerDesktopUrl={metaData.canonical}
          />
        ) : (
          !isLoading && <NoResult listing={listing} term={term} title={listTitle} />
        )}
      </div>
    </TitleBarContainer>
  );
}

function NoResult({ listing, term, title }: { listing: Listing; term: string; title: string }) {
  // Reached when the first page has failed but error stayed undefined. renew raises the counter in
  // useListing, which clears the slice and requests the first page again.
  if (listing.firstPage.failure) return <ListingFailure onRetry={listing.renew} />;
  return (
    <div>
      {!term && <PlainTitle title={title} />}
      <NothingFound />
    </div>
  );
}

/** Some terms lead to a page. It takes the listing's place, for the way back would only lead there again. */
function useSearchRedirect({ firstPage }: Listing) {
  // Checked when the redirect arrives, not when the screen is drawn, because the customer may have
  // moved on meanwhile.
  const isCurrent = useIsCurrent();
  const { history } = useAppContext();
  const isSearchOpen = useAppSelector(({ search }) => search.isSearchOpen);
  useNewRecord(firstPage.answer?.productList.redirectURL, async (redirectURL) => {
    // An open search also holds the redirect back, so that the page does not change beneath it.
    if (!redirectURL || isSearchOpen || !isCurrent()) return;
    const target = sanitize(redirectURL);
    // A relative target such as c/agb becomes /c/agb and replaces the current history entry. An
    // absolute one is tried in a new window first; null means that none opened, and then it
    // replaces this page.
    if (!isAbsoluteUrl(target)) replaceUrl(history, shopPath(target));
    else if ((await openInNewWindow(target)) === null) window.location.replace(target);
  });
}

/**
 * The wrapper brings the address into its current form: fh_search=a becomes s=a, and /old-c1 gets
 * the name from the category tree, as in /sofas-C1.
 */
const Screen = withFunctionalAdjustPath({
  component: ProductListing,
  checkCategoryPath: true,
  checkFacetsPath: true,
  replaceQueryParams: [oldSearchParam],
});

// Fills a store without drawing the screen, so the configuration comes from the state instead of a
// hook. Products and navigation load side by side, and the promise resolves once both are done.
Screen.fetchData = (store, match) => {
  const { category, facets, params } = getCategoryDataFromMatch(store.getState().config, match);
  return Promise.all([
    store.dispatch(getProductListing({ category, facets, params })),
    store.dispatch(getNavigation()),
  ]);
};

export default Screen;
