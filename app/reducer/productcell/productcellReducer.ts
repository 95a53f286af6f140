/*
 * Stores product cells for several places: campaigns by page, recently viewed goods, hotspots in a
 * cache and recommendations by position. Recommendations pass through two steps: SAVE_PEERIUS_DATA
 * puts a list under its position, and REQUEST_PEERIUS_CONTENT_SUCCESS replaces that list with the
 * products found for it. Whether the value is an array tells which step a position has reached.
 */
import { actiontypes } from "@app/actiontypes";
import { cacheFactory, errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { PeeriusData, Recommendation } from "@core/Peerius";
import type { Campaign, CellData } from "@core/product/received";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_SUCCESS: { campaigns?: Campaign[]; cmsPageCode?: string };
    REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT_SUCCESS: CellData;
    REQUEST_PRODUCTCELL_HOTSPOT_CONTENT_SUCCESS: Cached<CellData>;
    SAVE_PEERIUS_DATA: PeeriusData;
    REQUEST_PEERIUS_CONTENT_SUCCESS: { productCellData: CellData; position: string };
  }
}

/** Two pages may show other goods of the same campaign. */
export interface PageCampaign extends Campaign {
  /**
   * Taken from the answer, not from the campaign. Campaigns without a code form a group of their
   * own, as undefined equals undefined in the filter.
   */
  cmsPageCode?: string;
}

/** The campaigns of all pages, those that were loaded last in front. */
const asyncContent: Reducer<PageCampaign[] | null> = (state = null, { type, data }) => {
  // A failure takes nothing away: it may be that of a dialog in front of the page.
  if (type !== actiontypes.REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_SUCCESS) return state;
  const { campaigns = [], cmsPageCode } = data;
  // With A of page 1 and B of page 2 stored, an answer for page 1 that brings C gives C, B. An
  // answer without campaigns just removes those of its page.
  const others = state?.filter((campaign) => campaign.cmsPageCode !== cmsPageCode) ?? [];
  return [...campaigns.map((campaign) => ({ ...campaign, cmsPageCode })), ...others];
};

const recentlyViewedContent: Reducer<CellData | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT_SUCCESS:
      return action.data;
    case actiontypes.REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT_FAILURE:
      // Unlike the campaigns, the earlier products are dropped on a failure.
      return null;
    default:
      return state;
  }
};

/** By the service's name for the place: first what it recommends, then the products of these recommendations. */
export type PeeriusContent = Record<string, Recommendation[] | CellData | undefined>;

const peeriusContent: Reducer<PeeriusContent> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.SAVE_PEERIUS_DATA: {
      const reported = Object.entries(action.data);
      const merged = reported.map(([position, recommendations]) => {
        const waiting = state[position];
        // Recommendations still waiting beyond the length of the new list are kept: with five
        // waiting and three reported, the result is the three new ones followed by the fourth and
        // fifth old ones. Products that are already loaded are no array, so the new list replaces
        // them entirely.
        const surplus = Array.isArray(waiting) ? waiting.slice(recommendations.length) : [];
        return [position, [...recommendations, ...surplus]];
      });
      // Positions that were not reported keep what they have.
      return { ...state, ...Object.fromEntries(merged) };
    }
    case actiontypes.REQUEST_PEERIUS_CONTENT_SUCCESS: {
      const { productCellData, position } = action.data;
      const recommendations = state[position];
      // Products are accepted only while a list waits at their position, because the ids to be
      // attached come from it. A second answer for the same position therefore changes nothing.
      return Array.isArray(recommendations)
        ? { ...state, [position]: withRecommendationIds(productCellData, recommendations) }
        : state;
    }
    default:
      return state;
  }
};

/** The service wants to know by which recommendation a customer has found a product. */
function withRecommendationIds(answer: CellData, recommendations: Recommendation[]): CellData {
  // The ids are written into a deep copy, since the answer belongs to the action and must not be
  // changed by a reducer.
  const products = structuredClone(answer);
  for (const { recId, selectedVariantCode } of recommendations) {
    // Only the first product with the code is marked. If two recommendations share a code, the
    // later id overwrites the earlier; one without a matching product is skipped.
    const product = products.listingData?.find((item) => item.selectedVariantCode === selectedVariantCode);
    if (product) product.recId = recId;
  }
  return products;
}

export const productcellReducer = combineReducers({
  asyncContent,
  asyncContentLoading: loadingFactory("REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT"),
  asyncContentError: errorFactory("REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT"),
  recentlyViewedContent,
  recentlyViewedContentLoading: loadingFactory("REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT"),
  recentlyViewedContentError: errorFactory("REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT"),
  peeriusContent,
  peeriusContentLoading: loadingFactory("REQUEST_PEERIUS_CONTENT"),
  peeriusContentError: errorFactory("REQUEST_PEERIUS_CONTENT"),
  hotspotStates: cacheFactory("hotspot", "REQUEST_PRODUCTCELL_HOTSPOT_CONTENT", "productcell"),
});
