import { type AppRequest, outdate, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { product } from "@app/api/product";
import type { AppDispatch } from "@app/reducer/reducers";
import { getRequestFacets } from "@app/utils/filterPaths";
import { type ListingQuery, renameCategory, subjectOf } from "@app/utils/listingutils";
import type { Config } from "@core/configuration/configuration";
import type { ReceivedPage } from "@core/listing/types";
import { delay } from "es-toolkit";

export interface ListingRequest extends ListingQuery {
  pagingOffset?: number;
  /** Also asks which bargains are still to be had. */
  needsOfferIds?: boolean;
  /** Chooses the slice: the listing, the listing and the search, the filter screens, or the bargains. */
  actionTypeSufix?: "" | "_SEARCH" | "_FACETS" | "_SCHNAEPPCHEN";
  /** What was submitted in the search layer. Such a search leaves the listing behind the layer alone. */
  searchTerm?: string | null;
}

/** Keeps the search layer's requests apart from those of the listing. */
export const SEARCH_LAYER = "searchLayer";

/** Asks the product search for one page. */
export function getProductListing(request: ListingRequest = {}): AppRequest<ReceivedPage> {
  const { actionTypeSufix = "", searchTerm } = request;
  const isOfSearchLayer = typeof searchTerm === "string";

  function handOverSearch(dispatch: AppDispatch, page: ReceivedPage) {
    const { redirectURL } = page.productList;
    if (redirectURL) dispatch({ type: actiontypes.REDIRECTION_FROM_SEARCH, data: redirectURL });
    else if (!isOfSearchLayer) dispatch({ type: actiontypes.REQUEST_PRODUCTLISTING_SUCCESS, data: page });
  }

  return (dispatch) => {
    // Both of these feed the one listing, so each overtakes the other.
    if (actionTypeSufix === "") dispatch(outdate(actiontypes.REQUEST_PRODUCTLISTING_SEARCH));
    if (actionTypeSufix === "_SEARCH" && !isOfSearchLayer)
      dispatch(outdate(actiontypes.REQUEST_PRODUCTLISTING));

    return dispatch(
      read({
        type: `REQUEST_PRODUCTLISTING${actionTypeSufix}`,
        key: isOfSearchLayer ? SEARCH_LAYER : undefined,
        send: ({ config }) => fetchPage(config, request),
        beforeSuccess: (page) => actionTypeSufix === "_SEARCH" && handOverSearch(dispatch, page),
      }),
    );
  };
}

async function fetchPage(config: Config, request: ListingRequest): Promise<ReceivedPage> {
  const { pagingOffset = 0, category = "", params = "", facets = "", geoListingParams } = request;
  const api = product(config);
  const segment = [renameCategory(config, category), geoListingParams].filter(Boolean).join("/");
  const [productList, offerIds] = await Promise.all([
    api.getProductListing(pagingOffset, segment, params, getRequestFacets(facets)),
    request.needsOfferIds ? api.getOfferIDs() : undefined,
  ]);
  // The customer is scrolling: reading the page and making its tiles in one go would hold a slow phone up.
  if (pagingOffset > 0) await delay(0);
  return { productList, offerIds, searchTerm: request.searchTerm, subject: subjectOf(config, request) };
}
