import { actiontypes } from "@app/actiontypes";
import { cacheFactory } from "@app/utils/reducerFactories";
import type { ProductData } from "@core/product/types";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    GET_PRODUCT_SUCCESS: Cached<ProductData>;
  }
}

export const productReducer = combineReducers({
  productStates: cacheFactory("product", actiontypes.GET_PRODUCT),
});
