/*
 * Keeps CMS content in three ways: a small cache of pages by id, the last set of components, and
 * single slots for pages with a fixed use, such as the one for an empty search. The cache and the
 * components share one `error`, and CLEAR_CMSPAGE empties both. The single slots come from the
 * factories, each under a request name of its own, apart from the cache.
 */
import { actiontypes } from "@app/actiontypes";
import { errorFactory, lastAnswerFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { CmsComponent, CmsComponentsAnswer, CmsPageData } from "@core/cms/types";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

export interface CachedCmsPage {
  /**
   * The `code` of the page in `data`, repeated here as the key of the cache.
   */
  id: string;
  data: CmsPageData;
}

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_CMSPAGE_SUCCESS: CmsPageData;
    REQUEST_CMS_COMPONENTS_SUCCESS: CmsComponentsAnswer;
    REQUEST_PRICE_DISCLAIMER_SUCCESS: { priceDisclaimerText: string; success: boolean };
    REQUEST_FOOTPAGE_SUCCESS: { cmspage: CmsPageData; success: boolean };
    REQUEST_PRODUCTDETAIL_CMSPAGE_SUCCESS: CmsPageData;
    REQUEST_EMPTYSEARCH_CMSPAGE_SUCCESS: CmsPageData;
    REQUEST_ADDTOCART_CMSPAGE_SUCCESS: CmsPageData;
  }
}

/**
 * With ten pages held, an eleventh pushes out the oldest.
 */
export const CMS_CACHE_SIZE = 10;

/** The pages that were loaded last, the newest at the end. */
const cmsPages: Reducer<CachedCmsPage[]> = (state = [], action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CMSPAGE_SUCCESS: {
      const { data } = action;
      // An earlier copy of the page is taken out before the new one goes to the end, so an id
      // occurs only once and a reloaded page counts as the newest. With a, b and c held, a new b
      // gives a, c, b. The negative slice then keeps the last ten, cutting from the front.
      return [...state.filter(({ id }) => id !== data.code), { id: data.code, data }].slice(-CMS_CACHE_SIZE);
    }
    // One failed page empties the whole cache, not just an entry of its own.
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
      // An answer without components ends as null, the same as before the first request.
      return action.data.components ?? null;
    case actiontypes.REQUEST_CMS_COMPONENTS_FAILURE:
    case actiontypes.CLEAR_CMSPAGE:
      return null;
    default:
      return state;
  }
};

/**
 * The start of a page request clears the failure, but the start of a component request does not:
 * there the old failure stays until a success replaces it with null or a new failure takes its
 * place.
 */
const error: Reducer<Failure | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CMSPAGE_FAILURE:
    case actiontypes.REQUEST_CMS_COMPONENTS_FAILURE:
      return action.data;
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
  priceDisclaimerData: lastAnswerFactory("REQUEST_PRICE_DISCLAIMER"),
  footpageLoading: loadingFactory("REQUEST_FOOTPAGE"),
  footpageError: errorFactory("REQUEST_FOOTPAGE"),
  footpageData: lastAnswerFactory("REQUEST_FOOTPAGE"),
  error,
  // A screen that waits for its page has a flag of its own.
  loading: loadingFactory("REQUEST_CMSPAGE", "REQUEST_CMS_COMPONENTS", "ADD_TO_CART"),
  cmsPages,
  cmsProductDetailsPage: lastAnswerFactory("REQUEST_PRODUCTDETAIL_CMSPAGE"),
  cmsEmptySearchPage: lastAnswerFactory("REQUEST_EMPTYSEARCH_CMSPAGE"),
  cmsAddToCartPage: lastAnswerFactory("REQUEST_ADDTOCART_CMSPAGE"),
});
