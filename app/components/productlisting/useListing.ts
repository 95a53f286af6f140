import { clearProductListing } from "@app/actions/productlisting/clearProductListing";
import { getProductListing, type ListingRequest } from "@app/actions/productlisting/getProductListing";
import type { AppRequest } from "@app/actions/requests";
import { isRefusal } from "@app/api/createApiForEndpoint";
import { useAppSelector } from "@app/store/hooks";
import { nextPagingOffset, subjectOf } from "@app/utils/listingutils";
import type { ListingData, ReceivedPage } from "@core/listing/types";
import { useAppContext } from "@core/react/AppContext";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useWhenShown } from "@core/react/useWhenShown";
import type { Failure, Outcome } from "@core/requests/outcome";
import { useLoad } from "@core/requests/useLoad";
import { useLocation } from "@core/router/RouterContext";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { isEqual } from "es-toolkit";
import { useRef, useState } from "react";
import type { StateSnapshot } from "react-virtuoso";
import { type ListingName, listingMemory } from "./listingMemory";

const NO_PAGES: ListingData = {};

/**
 * The products of the screen's address. Whoever comes from one of the `keepPaths` finds them as they were left;
 * otherwise they are loaded anew.
 */
export function useListing(name: ListingName, request: ListingRequest, keepPaths: RegExp) {
  const { config, history } = useAppContext();
  const location = useLocation();
  const isCurrent = useIsCurrent();
  const slice = useAppSelector((state) => state[name]);
  const isServerMarkup = useServerMarkup();
  const [arrival] = useState(() => ({ isKept: isKept(), listingState: listingMemory[name].listingState }));
  const [renewals, setRenewals] = useState(arrival.isKept ? 0 : 1);
  const [servedError] = useState(isServerMarkup && slice.error);
  const furtherPage = useRef<{ pagingOffset: number; outcome: Promise<Outcome> }>(undefined);

  useWhenShown(() => {
    listingMemory[name].lastLocation = location;
  });
  const firstPage = useLoad(renewals > 0 && requestFirstPage(), renewals);
  // Until then the slice holds another listing, or the error of another.
  const isLoading = firstPage.state === "loading" && !isServerMarkup;
  // The server's error page stays until the browser has more luck.
  const isServedError = servedError && renewals === 1 && firstPage.state === "loading";

  function isKept(): boolean {
    const { listingData, rawData } = slice;
    if (!listingData.pageCount || rawData.productList?.redirectURL) return false;
    if (isServerMarkup) return true;
    const { lastLocation } = listingMemory[name];
    const previousPath = history.getPreviousPath();
    if (!isEqual(rawData.subject, subjectOf(config, request))) return false;
    // The shop's start has loaded them.
    if (!lastLocation) return previousPath === null;
    return (
      lastLocation.pathname === location.pathname &&
      lastLocation.search === location.search &&
      (previousPath === null || keepPaths.test(previousPath))
    );
  }

  function requestFirstPage(): AppRequest<ReceivedPage> {
    return (dispatch) => {
      listingMemory[name].listingState = undefined;
      furtherPage.current = undefined;
      dispatch(clearProductListing(name === "productlisting" ? "PRODUCTS" : "SCHNAEPPCHEN"));
      return dispatch(getProductListing(request));
    };
  }

  /** A further page; asked for once, however often the end of the list comes into view meanwhile. */
  function requestProducts(pagingOffset: number): AppRequest {
    return async (dispatch, getState) => {
      // A screen that slides away is still drawn, but the slice may be the next one's already.
      const isDue = isCurrent() && pagingOffset === nextPagingOffset(getState()[name].listingData);
      if (!isDue) return { state: "outdated" };
      if (furtherPage.current?.pagingOffset !== pagingOffset) {
        const outcome = dispatch(getProductListing({ ...request, pagingOffset, needsOfferIds: false }));
        furtherPage.current = { pagingOffset, outcome };
      }
      const outcome = await furtherPage.current.outcome;
      if (outcome.state === "failed") furtherPage.current = undefined;
      return outcome;
    };
  }

  function saveListingState(listingState: StateSnapshot) {
    if (listingMemory[name].lastLocation === location) listingMemory[name].listingState = listingState;
  }

  return {
    listingData: isLoading ? NO_PAGES : slice.listingData,
    isLoading,
    firstPage,
    /** Takes the listing's place. A further page that has failed says so at the end of the list. */
    error: isServedError ? servedError : finalFailure(request, firstPage.failure),
    savedListingState: arrival.isKept && renewals === 0 ? arrival.listingState : undefined,
    saveListingState,
    requestProducts,
    /** Loads the first page again, with the request of the next drawing. */
    renew: () => setRenewals((count) => count + 1),
  };
}

/** A query can be sent again, but not for a category that the back end does not know. */
function finalFailure({ category, actionTypeSufix }: ListingRequest, failure?: Failure) {
  if (!failure || actionTypeSufix !== "_SEARCH") return failure;
  return category && isRefused(failure) ? failure : undefined;
}

/** The back end has answered that there is no such listing, so that asking again is of no use. */
export const isRefused = (failure: Failure) => failure.status === 404 || isRefusal(failure);

export type Listing = ReturnType<typeof useListing>;
