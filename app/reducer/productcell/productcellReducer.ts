import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { Campaign, CellData } from "@core/cms/productCells";
import { payloadOf, type Reducer } from "@core/store/action";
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

export const productcellReducer = combineReducers({
  asyncContent,
  asyncContentLoading: loadingFactory("REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT"),
  asyncContentError: errorFactory("REQUEST_PRODUCTCELL_CAMPAIGN_CONTENT"),
  recentlyViewedContent,
  recentlyViewedContentLoading: loadingFactory("REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT"),
  recentlyViewedContentError: errorFactory("REQUEST_PRODUCTCELL_RECENTLYVIEWED_CONTENT"),
});
