/*
 * Answers whether a submitted search found nothing, and prepares the products offered in that
 * case. Small selectors read single fields of the search state, and the memoized ones combine or
 * convert them, so their results stay the same until one of those fields changes. A count of zero
 * and a missing count both mean that nothing was found.
 */
import type { RootState } from "@app/reducer/reducers";
import { convertSearchV2Products } from "@app/utils/convertSearchV2Products";
import { createSelector } from "reselect";

const productListingCountSelector = ({ search }: RootState) => search.productListingCount;
export const productListingLoadingSelector = ({ search }: RootState) => search.loading;
const redirectionUrlSelector = ({ search }: RootState) => search.redirectionUrl;
const isEnterTriggeredSelector = ({ search }: RootState) => search.isEnterTriggered;
const emptySearchTopsellerProductsSelector = ({ search }: RootState) => search.emptySearchTopsellerProducts;
const emptySearchRecommendedProductsSelector = ({ search }: RootState) =>
  search.emptySearchRecommendedProducts;

/** A submitted search has ended, and leads nowhere. */
export const isEmptySearchSelector = createSelector(
  [
    isEnterTriggeredSelector,
    productListingCountSelector,
    redirectionUrlSelector,
    productListingLoadingSelector,
  ],
  (isEnterTriggered, count, redirectionUrl, loading) =>
    isEnterTriggered && !count && !redirectionUrl && !loading,
);

/** Only a term of some length gets the tips and offers of the no-result page. */
export function showEmptySearchSelector({ search, config }: RootState): boolean {
  // Both terms must be long enough, and a missing one counts as length 0. With a minimum of 3,
  // "sofa" and "so" give false; without a configured minimum, even two missing terms pass.
  const terms = [search.searchTerm, search.fetchedSearchTerm];
  return terms.every((term) => (term?.length ?? 0) >= (config.get("suggestSearchMinChars") ?? 0));
}

export const convertedEmptySearchTopsellerProductsSelector = createSelector(
  emptySearchTopsellerProductsSelector,
  convertSearchV2Products,
);

export const convertedEmptySearchRecommendedProductsSelector = createSelector(
  emptySearchRecommendedProductsSelector,
  convertSearchV2Products,
);
