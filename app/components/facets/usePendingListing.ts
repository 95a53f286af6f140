import { getProductListing } from "@app/actions/productlisting/getProductListing";
import { selectFacets, selectProductCount, selectSelectedFacets } from "@app/selectors/facets";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { generateFacetUrl } from "@app/utils/facetUrls";
import { type ListingQuery, subjectOf, toParams } from "@app/utils/listingutils";
import { useAppContext } from "@core/react/AppContext";
import { useRouter } from "@core/router/RouterContext";
import { readFilterAddress } from "./filterAddress";

/** Asks what a choice yields; the answer becomes the pending listing. */
export const countingRequest = (query: ListingQuery) =>
  getProductListing({ ...query, actionTypeSufix: "_FACETS" });

/** The choices that were sent last. They outlive the screen that has sent them; no server writes them. */
let lastChoices: ListingQuery | undefined;

/** The listing that the filter screens work on: the customer's choices so far, not yet applied. */
export function usePendingListing() {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const route = useRouter();
  const address = readFilterAddress(config, route);
  const { rawData, loading, error } = useAppSelector((state) => state.facets);
  const facets = useAppSelector(selectFacets);
  const selectedFacets = useAppSelector(selectSelectedFacets);
  const productCount = useAppSelector(selectProductCount);

  const query = {
    category: address.category,
    geoListingParams: address.geo,
    params: toParams(route.location.search),
  };
  const { category, geo, term } = subjectOf(config, query);
  // The history can lead to the filters of one listing while the store holds those of another.
  const { subject } = rawData;
  const isThere = subject?.category === category && subject.geo === geo && subject.term === term;

  return {
    address,
    isThere,
    facets: isThere ? facets : [],
    productCount: isThere ? productCount : 0,
    selectedFacets,
    loading,
    error,
    /** Sends the choices so far, with these changes. */
    count(changes: ListingQuery) {
      lastChoices = { ...query, facets: generateFacetUrl(selectedFacets), ...changes };
      void dispatch(countingRequest(lastChoices));
    },
    /** Sends the last choices again, whose answer was lost. */
    countAgain: () => void (lastChoices && dispatch(countingRequest(lastChoices))),
  };
}
