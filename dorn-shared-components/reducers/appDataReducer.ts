import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory, successFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

/** Whether the texts, country settings and feature switches have arrived. */
export const appDataReducer = combineReducers({
  appDataSuccess: successFactory(actionTypes.SHARED_REQUEST_APPDATA),
  appDataLoading: loadingFactory(actionTypes.SHARED_REQUEST_APPDATA),
  appDataError: errorFactory(actionTypes.SHARED_REQUEST_APPDATA),
});
