import type { RootState } from "@app/reducer/reducers";
import { convertSearchV2Products } from "@app/utils/convertSearchV2Products";
import { createSelector } from "reselect";

/** A submitted search has ended, and leads nowhere. */
export const isEmptySearchSelector = ({ search }: RootState) =>
  search.isEnterTriggered && !search.productListingCount && !search.redirectionUrl && !search.loading;

/** Only a term of some length gets the tips and offers of the no-result page. */
export function showEmptySearchSelector({ search, config }: RootState): boolean {
  const terms = [search.searchTerm, search.fetchedSearchTerm];
  return terms.every((term) => (term?.length ?? 0) >= (config.get("suggestSearchMinChars") ?? 0));
}

export const convertedEmptySearchTopsellerProductsSelector = createSelector(
  [({ search }: RootState) => search.emptySearchTopsellerProducts ?? undefined],
  convertSearchV2Products,
);

export const convertedEmptySearchRecommendedProductsSelector = createSelector(
  [({ search }: RootState) => search.emptySearchRecommendedProducts ?? undefined],
  convertSearchV2Products,
);
