/*
 * Keeps the loading state of the `SHARED_CLEAR_SITE_VARNISH` request, and nothing of its result.
 */
import { actionTypes } from "@shared/actionTypes";
import { loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

export const varnishReducer = combineReducers({
  clearSiteVarnishLoading: loadingFactory(actionTypes.SHARED_CLEAR_SITE_VARNISH),
});
