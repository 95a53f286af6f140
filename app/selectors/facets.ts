/*
 * Derives the facets, the selected ones and the product count from the raw listing data.
 */
import type { RootState } from "@app/reducer/reducers";
import { convertFacetsData, getSelectedFacets } from "@app/utils/facetutils";
import { createSelector } from "reselect";

export const selectRawData = ({ facets }: RootState) => facets.rawData;

/**
 * Converted again only when `rawData` is another object, so the result keeps its identity between
 * renders.
 */
export const selectFacets = createSelector(selectRawData, ({ productList }) =>
  convertFacetsData(productList?.facets),
);

export const selectSelectedFacets = createSelector(selectFacets, getSelectedFacets);

export const selectProductCount = (state: RootState) => selectRawData(state).productList?.productCount ?? 0;
