/*
 * Holds the orders found by an order status request, next to its error and loading flag. The list
 * reflects the latest request alone, as starting one empties it.
 */
import type { OrderStatusData, StatusOrder } from "@core/order/OrderStatusData";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_ORDERSTATUS_SUCCESS: OrderStatusData;
  }
}

const orderStatus: Reducer<StatusOrder[]> = (state = [], action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_ORDERSTATUS_SUCCESS:
      return action.data.orders ?? [];
    // Emptied at the start as well as on failure, so the orders of a previous query never stand
    // beside a new one.
    case actionTypes.SHARED_GET_ORDERSTATUS:
    case actionTypes.SHARED_GET_ORDERSTATUS_FAILURE:
      return [];
    default:
      return state;
  }
};

export const orderStatusReducer = combineReducers({
  orderStatusError: errorFactory("SHARED_GET_ORDERSTATUS"),
  orderStatusLoading: loadingFactory("SHARED_GET_ORDERSTATUS"),
  orderStatus,
});
