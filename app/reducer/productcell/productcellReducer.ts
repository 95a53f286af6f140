import { actiontypes } from "@app/actiontypes";
import { cacheFactory, errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { PeeriusData, Recommendation } from "@core/Peerius";
import type { Campaign, CellData } from "@core/product/received";
import { payloadOf, type Reducer } from "@core/store/action";
import { cloneDeep } from "es-toolkit";
import { combineReducers } from "redux";

/** The campaigns of the page that was loaded last. */
const asyncContent: Reducer<Campaign[] | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_SUCCESS:
      return payloadOf<{ campaigns?: Campaign[] }>(action).campaigns ?? null;
    case actiontypes.REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT_FAILURE:
      return null;
    default:
      return state;
  }
};

const recentlyViewedContent: Reducer<CellData | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT_SUCCESS:
      return payloadOf<{ data: CellData }>(action).data;
    case actiontypes.REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT_FAILURE:
      return null;
    default:
      return state;
  }
};

/** By the service's name for the place: first what it recommends, then the products of these recommendations. */
export type PeeriusContent = Record<string, Recommendation[] | CellData | undefined>;

export interface PeeriusProducts {
  productCellData: CellData;
  position?: string;
}

const peeriusContent: Reducer<PeeriusContent> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.SAVE_PEERIUS_DATA: {
      const reported = Object.entries(payloadOf<PeeriusData>(action));
      const merged = reported.map(([position, recommendations]) => {
        const waiting = state[position];
        const surplus = Array.isArray(waiting) ? waiting.slice(recommendations.length) : [];
        return [position, [...recommendations, ...surplus]];
      });
      return { ...state, ...Object.fromEntries(merged) };
    }
    case actiontypes.REQUEST_PEERIUS_CONTENT_SUCCESS: {
      const { productCellData, position = "" } = payloadOf<PeeriusProducts>(action);
      const recommendations = state[position];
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
  const products = cloneDeep(answer);
  for (const { recId, selectedVariantCode } of recommendations) {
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
  hotspotStates: cacheFactory<"hotspot", CellData>(
    "hotspot",
    "REQUEST_PRODUCTCELL_HOTSPOT_CONTENT",
    "productcell",
  ),
});
