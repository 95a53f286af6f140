import { actiontypes } from "@app/actiontypes";
import type { CmsPageData } from "@core/cms/types";
import { payloadOf, type Reducer } from "@core/store/action";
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

/** The page that the add-to-cart dialog shows under its buttons. */
const cmsAddToCartPage: Reducer<CmsPageData | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_ADDTOCART_CMSPAGE_SUCCESS:
      return payloadOf<CmsPageData>(action);
    case actiontypes.REQUEST_ADDTOCART_CMSPAGE_FAILURE:
      return null;
    default:
      return state;
  }
};

export const cmsReducer = combineReducers({ cmsPages, cmsAddToCartPage });
