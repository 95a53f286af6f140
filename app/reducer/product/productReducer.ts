import { actiontypes } from "@app/actiontypes";
import { cacheFactory } from "@app/utils/reducerFactories";
import { combineReducers } from "redux";

export const productReducer = combineReducers({
  productStates: cacheFactory("product", actiontypes.GET_PRODUCT),
});
