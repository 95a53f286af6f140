/*
 * Picks the raw listing data out of the state and derives its search alternatives, computed anew
 * only when that raw data changes.
 */
import type { RootState } from "@app/reducer/reducers";
import { getSearchAlternatives } from "@app/utils/listingutils";
import { createSelector } from "reselect";

export const selectRawData = ({ productlisting }: RootState) => productlisting.rawData;

export const selectSearchAlternatives = createSelector(selectRawData, ({ productList }) =>
  getSearchAlternatives(productList?.queryAlternatives),
);
