/*
 * Shows the sort order and filters of a listing, has each change counted, and writes the result
 * back to the listing on apply. The pending listing supplies the parsed address, the facets and
 * the `count` function; the query is held in local state beside it. A change starts a new count
 * and rewrites the address in place, while opening a filter moves on to its own screen. Applying
 * builds the listing's address, stores it in the shared `listingMemory`, and then goes there. If
 * no filters are at hand, the screen first requests a count from its own address.
 */
import { syncProductAndFacetListing } from "@app/actions/productlisting/syncProductAndFacetListing";
import { saveSchnaeppchenListingState } from "@app/actions/schnaeppchen/saveSchnaeppchenListingState";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { ListingFailure } from "@app/components/productlisting/ListingNotices";
import { listingMemory } from "@app/components/productlisting/listingMemory";
import { isRefused } from "@app/components/productlisting/useListing";
import type { ScreenProps } from "@app/routing/RouteConfig";
import { getCategoryUrlFromCategoriesMapping } from "@app/selectors/categoryUrl";
import { categoriesMappingSelector } from "@app/selectors/navigation";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getRawCategoryCode } from "@app/utils/categoryUrls";
import { generateFacetUrl } from "@app/utils/facetUrls";
import { redirectTo, replaceUrl } from "@app/utils/historyutils";
import { type ListingQuery, searchTermOf, toParams } from "@app/utils/listingutils";
import type { CategoriesMapping } from "@core/category/types";
import type { Config } from "@core/configuration/configuration";
import { readablePath } from "@core/history/createHistory";
import type { Facet } from "@core/listing/facets";
import type { Locale } from "@core/locale/locale";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { useEffect, useEffectEvent, useState } from "react";
import { FacetReset } from "./FacetReset";
import { FilterPage } from "./FilterPage";
import { FacetRow, SortRow } from "./FilterRows";
import {
  type FilterAddress,
  getSortingOptions,
  onlyTerm,
  pathOf,
  placeIn,
  sortingIn,
  withSorting,
} from "./filterAddress";
import { countingRequest, usePendingListing } from "./usePendingListing";

/** Order and filters of a listing at a glance. What is chosen here reaches the listing only when it is applied. */
export function FacetOverview({ location, history }: ScreenProps) {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();
  const categories = useAppSelector(categoriesMappingSelector);
  const pending = usePendingListing();
  const { address, facets, count } = pending;
  const { base, segment, category, rest, geo, isHotdeal } = address;
  // The location gives the starting value; from then on `changeAddress` moves this state and the
  // browser's address together.
  const [search, setSearch] = useState(location.search);
  const sorting = sortingIn(config, search);

  // An empty facet list counts as missing once nothing is loading, since a count under way may
  // still bring the facets.
  const isMissing = !pending.isThere || (facets.length === 0 && !pending.loading);
  const firstCount = useLoad(isMissing && countingRequest(queryIn(address, search)));
  const isArriving = isMissing && firstCount.state === "loading";
  const loading = isArriving || pending.loading;
  // While the first count is on its way, an error left from an earlier one stays hidden.
  const failure = isArriving ? null : pending.error;

  // Set when apply is pressed during a count; the effect below then applies as soon as loading
  // ends.
  const [isApplying, setApplying] = useState(false);
  // As an effect event this sees the current failure, location and `onApply` without making the
  // effect run again whenever they change.
  const applyCounted = useEffectEvent(() => {
    // Cleared before the checks, so that after a failed count a successful retry does not apply by
    // itself.
    setApplying(false);
    // A screen that was left stays a moment under the next.
    if (!failure && history.location.pathname.startsWith(base)) onApply();
  });
  useEffect(() => {
    if (isApplying && !loading) applyCounted();
  }, [isApplying, loading]);

  /** The screen stays as it is drawn, and the focus where it is. */
  function changeAddress(path: string, newSearch: string) {
    setSearch(newSearch);
    replaceUrl(history, path + newSearch, true);
  }

  /** A choice builds on the answer to the one before, so none is begun while that is on its way. */
  function open(target: string) {
    if (!loading) redirectTo(history, target);
  }

  const onSortingClick = () => open(pathOf(base, "sorting", sorting, segment, rest) + onlyTerm(search));
  const onFacetClick = (facet: Facet) => open(pathOf(base, facet.redirect, category, rest) + search);

  function changeSorting(key: string) {
    if (loading) return;
    // The count gets the whole query with the new order, while the address keeps what `onlyTerm`
    // leaves of it plus that order.
    count({ params: toParams(withSorting(address, search, key)) });
    changeAddress(pathOf(base, segment, geo), withSorting(address, onlyTerm(search), key));
  }

  // Unlike a change of order, a reset is accepted during a count. It also withdraws an apply that
  // is still waiting, which would otherwise go off once the reset has been counted.
  function onClearFacets() {
    setApplying(false);
    count({ facets: "", params: toParams(onlyTerm(search)) });
    changeAddress(location.pathname, onlyTerm(search));
  }

  function onApply() {
    // Leaving now would take along a choice whose count is still open, so the wish is noted and
    // carried out later.
    if (loading) return setApplying(true);
    const path = pathOf(listingPath(config, address, categories), generateFacetUrl(pending.selectedFacets));
    const lastLocation = { pathname: readablePath(path), search: listingSearch(address, search, sorting) };
    dispatch(syncProductAndFacetListing("facets", isHotdeal ? "SCHNAEPPCHEN" : "PRODUCT"));
    // After a reload only this screen's address knows of the place, and the list must be the one that was counted.
    const place = placeIn(address);
    // Written before the redirect, so the entry is in place when the listing's screen takes over.
    // Bargains and products have separate entries.
    listingMemory[isHotdeal ? "schnaeppchenlisting" : "productlisting"] = { lastLocation, place };
    if (isHotdeal) dispatch(saveSchnaeppchenListingState(place ? 1 : 0, place?.position ?? null));
    redirectTo(history, path + lastLocation.search);
  }

  // With no filters at hand there is no earlier count to repeat, so the request is built from the
  // address again, as for the first load.
  function countAgain() {
    if (isMissing) void dispatch(countingRequest(queryIn(address, search)));
    else pending.countAgain();
  }

  // A refused request replaces the whole screen with the not-found page. Other failures keep the
  // frame and offer a retry, which the apply button then triggers as well.
  if (failure && isRefused(failure)) return handlePossibleError(failure);
  const page = {
    title: titleOf(config, locale, pending.productCount),
    metaData: {
      title: locale.getMessage("productlisting.facetOverview.filterSort"),
      bodyScope: "FacetOverview",
    },
    loading,
  };
  if (failure) {
    return (
      <FilterPage {...page} onApply={countAgain}>
        <ListingFailure onRetry={countAgain} />
      </FilterPage>
    );
  }
  return (
    <FilterPage {...page} onApply={onApply}>
      <div className="filterview" data-tracking-scope="facet">
        <FacetReset onReset={onClearFacets} />
        <SortRow
          sortings={getSortingOptions(config, address)}
          sorting={sorting}
          onOpen={onSortingClick}
          onChange={changeSorting}
        />
        {facets.map((facet) => (
          <FacetRow key={facet.id} facet={facet} onOpen={() => onFacetClick(facet)} />
        ))}
      </div>
    </FilterPage>
  );
}

/** The listing that the overview's own address names, for a customer who has come by a link. */
function queryIn({ category, segment, rest, geo }: FilterAddress, search: string): ListingQuery {
  // A segment equal to the category is no filter and is left out: category `c1`, segment `c1` and
  // rest `red` leave just `red`. With geo parameters the rest is left out too, because they travel
  // in their own field.
  const facets = pathOf(category === segment ? "" : segment, geo ? "" : rest);
  return { category, facets, geoListingParams: geo, params: toParams(search) };
}

function listingPath(
  config: Config,
  { isHotdeal, category }: FilterAddress,
  categories: CategoriesMapping | null,
) {
  // Bargains come first, whatever category the address names; without a category the listing is a
  // search.
  if (isHotdeal) return "/hs";
  return category ? getCategoryUrl(config, category, categories) : "/s";
}

function getCategoryUrl(config: Config, category: string, categories: CategoriesMapping | null): string {
  // Without a mapped address one is put together from the configured facet and the upper-case
  // code: `cat` and `abc` give `/cat-ABC`.
  return (
    getCategoryUrlFromCategoriesMapping(config, category, categories) ||
    `/${config.get("categoryFacet")}-${getRawCategoryCode(config, category)?.toUpperCase()}`
  );
}

function listingSearch(address: FilterAddress, search: string, sorting: string): string {
  // Starting from an empty query drops every other parameter, so the listing gets the order and
  // the search term alone.
  const order = withSorting(address, "", sorting);
  const term = searchTermOf(search);
  // An empty order still needs the question mark: the term `shoe` then gives `?&s=shoe`.
  return term ? `${order || "?"}&s=${term}` : order;
}

function titleOf(config: Config, locale: Locale, productCount: number): string {
  if (config.isVok) return "";
  const products = locale.getMessage("titlebar.facet.title");
  const isCountLast = ["sk", "cz"].includes(config.get("countryCode")?.toLowerCase() ?? "");
  // With 12 products the number follows the word in Slovakia and the Czech Republic and precedes
  // it elsewhere.
  return isCountLast ? `${products} ${productCount}` : `${productCount} ${products}`;
}
