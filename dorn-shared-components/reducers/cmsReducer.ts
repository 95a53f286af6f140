/*
 * Stores what the CMS delivers, in two independent parts: the page loaded last and a list of
 * components. Each has its own request name, from which the loading and error slices are built.
 * SHARED_CLEAR_CMS_REDUCER touches the component list and its loading flag, but not the page.
 */
import type { CmsComponent, CmsPageData } from "@core/cms/types";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_REQUEST_CMS_PAGE_SUCCESS: CmsPageData;
    SHARED_GET_CMS_COMPONENTS_SUCCESS: { components?: CmsComponent[] } | undefined;
  }
}

const PAGE = "SHARED_REQUEST_CMS_PAGE";
const COMPONENTS = "SHARED_GET_CMS_COMPONENTS";

/** The last page that was loaded; it stays until another one takes its place. */
const page: Reducer<Partial<CmsPageData>> = (state = {}, action) =>
  action.type === actionTypes.SHARED_REQUEST_CMS_PAGE_SUCCESS ? action.data : state;

const components: Reducer<CmsComponent[] | null> = (state = null, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_CMS_COMPONENTS_SUCCESS:
      // An answer without a list gives null, while an empty list stays an empty array.
      return action.data?.components ?? null;
    case actionTypes.SHARED_GET_CMS_COMPONENTS_FAILURE:
    case actionTypes.SHARED_CLEAR_CMS_REDUCER:
      return null;
    default:
      return state;
  }
};

const isLoading = loadingFactory(COMPONENTS);
/**
 * Clearing forces the flag to false; other actions go to the factory's reducer.
 */
const componentLoading: Reducer<boolean> = (state, action) =>
  action.type !== actionTypes.SHARED_CLEAR_CMS_REDUCER && isLoading(state, action);

export const cmsReducer = combineReducers({
  page,
  pageloading: loadingFactory(PAGE),
  components,
  componentLoading,
  componentError: errorFactory(COMPONENTS),
});
