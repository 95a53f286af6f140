import { actiontypes } from "@app/actiontypes";
import { errorFactory, lastAnswerFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { CmsComponent, CmsPageData } from "@core/cms/types";
import { payloadOf, type Reducer } from "@core/store/action";
import type { ErrorDetails } from "@core/transport/types";
import { combineReducers } from "redux";

export interface CachedCmsPage {
  id: string;
  data: CmsPageData;
}

export const CMS_CACHE_SIZE = 10;

/** The pages that were loaded last, the newest at the end. */
const cmsPages: Reducer<CachedCmsPage[]> = (state = [], action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CMSPAGE_SUCCESS: {
      const data = payloadOf<CmsPageData>(action);
      return [...state.filter(({ id }) => id !== data.code), { id: data.code, data }].slice(-CMS_CACHE_SIZE);
    }
    case actiontypes.REQUEST_CMSPAGE_FAILURE:
    case actiontypes.CLEAR_CMSPAGE:
      return [];
    default:
      return state;
  }
};

/** The components that were asked for last, whoever did. */
const cmsComponents: Reducer<CmsComponent[] | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CMS_COMPONENTS_SUCCESS:
      return payloadOf<{ components?: CmsComponent[] }>(action).components ?? null;
    case actiontypes.REQUEST_CMS_COMPONENTS_FAILURE:
    case actiontypes.CLEAR_CMSPAGE:
      return null;
    default:
      return state;
  }
};

const error: Reducer<ErrorDetails | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CMSPAGE_FAILURE:
    case actiontypes.REQUEST_CMS_COMPONENTS_FAILURE:
      return payloadOf<ErrorDetails | undefined>(action) ?? {};
    case actiontypes.REQUEST_CMSPAGE:
    case actiontypes.REQUEST_CMSPAGE_SUCCESS:
    case actiontypes.REQUEST_CMS_COMPONENTS_SUCCESS:
      return null;
    default:
      return state;
  }
};

export const cmsReducer = combineReducers({
  cmsComponents,
  priceDisclaimerLoading: loadingFactory("REQUEST_PRICE_DISCLAIMER"),
  priceDisclaimerError: errorFactory("REQUEST_PRICE_DISCLAIMER"),
  priceDisclaimerData: lastAnswerFactory<{ priceDisclaimerText: string; success: true }>(
    "REQUEST_PRICE_DISCLAIMER",
  ),
  footpageLoading: loadingFactory("REQUEST_FOOTPAGE"),
  footpageError: errorFactory("REQUEST_FOOTPAGE"),
  footpageData: lastAnswerFactory<{ cmspage: CmsPageData; success: true }>("REQUEST_FOOTPAGE"),
  error,
  // A screen that waits for its page has a flag of its own.
  loading: loadingFactory("REQUEST_CMSPAGE", "REQUEST_CMS_COMPONENTS", "ADD_TO_CART"),
  cmsPages,
  cmsProductDetailsPage: lastAnswerFactory<CmsPageData>("REQUEST_PRODUCTDETAIL_CMSPAGE"),
  cmsEmptySearchPage: lastAnswerFactory<CmsPageData>("REQUEST_EMPTYSEARCH_CMSPAGE"),
  cmsAddToCartPage: lastAnswerFactory<CmsPageData>("REQUEST_ADDTOCART_CMSPAGE"),
});
