/*
 * Keeps the scanned products, with an error and a loading flag for the request that sets one.
 */
import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { ScannedProductEntry } from "@core/product/ScannedProductEntry";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SCANNED_PRODUCTS_DATA: ScannedProductEntry[];
    SET_SCANNED_PRODUCT_SUCCESS: ScannedProductEntry[];
  }
}

/** Mirrors the list on the device. */
const scannedProducts: Reducer<ScannedProductEntry[]> = (state = [], action) => {
  switch (action.type) {
    // Both actions must carry the complete list, because it replaces the state and is not merged
    // into it. A failure is not handled here, so the list stays as it was.
    case actiontypes.SCANNED_PRODUCTS_DATA:
    case actiontypes.SET_SCANNED_PRODUCT_SUCCESS:
      return action.data;
    default:
      return state;
  }
};

export const scannerReducer = combineReducers({
  error: errorFactory("SET_SCANNED_PRODUCT"),
  loading: loadingFactory("SET_SCANNED_PRODUCT"),
  scannedProducts,
});
