import type { CmsComponent, CmsPageData } from "@core/cms/types";
import { payloadOf, type Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

const PAGE = "SHARED_REQUEST_CMS_PAGE";
const COMPONENTS = "SHARED_GET_CMS_COMPONENTS";

/** The last page that was loaded; it stays until another one takes its place. */
const page: Reducer<Partial<CmsPageData>> = (state = {}, action) =>
  action.type === actionTypes.SHARED_REQUEST_CMS_PAGE_SUCCESS ? payloadOf<CmsPageData>(action) : state;

const components: Reducer<CmsComponent[] | null> = (state = null, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_CMS_COMPONENTS_SUCCESS:
      return payloadOf<{ components?: CmsComponent[] } | undefined>(action)?.components ?? null;
    case actionTypes.SHARED_GET_CMS_COMPONENTS_FAILURE:
    case actionTypes.SHARED_CLEAR_CMS_REDUCER:
      return null;
    default:
      return state;
  }
};

export const cmsReducer = combineReducers({
  page,
  pageloading: loadingFactory(PAGE),
  components,
  componentLoading: loadingFactory(COMPONENTS),
  componentError: errorFactory(COMPONENTS),
});
