/*
 * Holds two separate loading flags, one for each cache-clearing action, and keeps neither the
 * answers nor the failures of these actions.
 */
import { actiontypes } from "@app/actiontypes";
import { loadingFactory } from "@app/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    CLEAR_SITE_CACHE_FAILURE: undefined;
  }
}

export const cachesReducer = combineReducers({
  clearSiteCacheLoading: loadingFactory(actiontypes.CLEAR_SITE_CACHE),
  clearSiteVarnishLoading: loadingFactory(actiontypes.CLEAR_SITE_VARNISH),
});
