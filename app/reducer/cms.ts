import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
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

/** Pages, components and additions to the cart share one flag; a screen that waits for its page has its own. */
const loadingFlags = ["REQUEST_CMSPAGE", "REQUEST_CMS_COMPONENTS", "ADD_TO_CART"].map(loadingFactory);

const loading: Reducer<boolean> = (state = false, action) =>
  loadingFlags.reduce((flag, reducer) => reducer(flag, action), state);

/** A page that the shop knows by its purpose. */
function typedPage(pageType: "PRODUCTDETAIL" | "EMPTYSEARCH" | "ADDTOCART"): Reducer<CmsPageData | null> {
  return (state = null, action) => {
    switch (action.type) {
      case actiontypes[`REQUEST_${pageType}_CMSPAGE_SUCCESS`]:
        return payloadOf<CmsPageData>(action);
      case actiontypes[`REQUEST_${pageType}_CMSPAGE_FAILURE`]:
        return null;
      default:
        return state;
    }
  };
}

/** What a request has brought; it stays while it is asked for anew. */
function answerOf<Answer>(request: "REQUEST_PRICE_DISCLAIMER" | "REQUEST_FOOTPAGE"): Reducer<Answer | null> {
  return (state = null, action) => {
    switch (action.type) {
      case actiontypes[`${request}_SUCCESS`]:
        return payloadOf<Answer>(action);
      case actiontypes[`${request}_FAILURE`]:
        return null;
      default:
        return state;
    }
  };
}

export const cmsReducer = combineReducers({
  cmsComponents,
  priceDisclaimerLoading: loadingFactory("REQUEST_PRICE_DISCLAIMER"),
  priceDisclaimerError: errorFactory("REQUEST_PRICE_DISCLAIMER"),
  priceDisclaimerData: answerOf<{ priceDisclaimerText: string; success: true }>("REQUEST_PRICE_DISCLAIMER"),
  footpageLoading: loadingFactory("REQUEST_FOOTPAGE"),
  footpageError: errorFactory("REQUEST_FOOTPAGE"),
  footpageData: answerOf<{ cmspage: CmsPageData; success: true }>("REQUEST_FOOTPAGE"),
  error,
  loading,
  cmsPages,
  cmsProductDetailsPage: typedPage("PRODUCTDETAIL"),
  cmsEmptySearchPage: typedPage("EMPTYSEARCH"),
  cmsAddToCartPage: typedPage("ADDTOCART"),
});
