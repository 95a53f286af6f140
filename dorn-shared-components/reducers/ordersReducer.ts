/*
 * Stores the customer's orders from two sources, the shop list and the combined online and offline
 * list, plus the suborder opened last from each. Details of a shop suborder go two ways: they
 * become the subOrder slice and are also merged into the matching entry of allOrders. Each
 * request, the PDF one included, has its own error and loading slices.
 */
import { deepMerge } from "@core/configuration/deepMerge";
import type { OnlineOfflineOrder, OnlineOfflineOrderList } from "@core/order/OnlineOfflineOrder";
import type { ShopOrder, ShopOrderList, ShopSubOrder } from "@core/order/ShopOrder";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_ALL_ORDERS_SUCCESS: ShopOrderList;
    SHARED_GET_ORDER_SUCCESS: ShopSubOrder;
    SHARED_GET_ONLINE_OFFLINE_ORDERS_SUCCESS: OnlineOfflineOrderList;
    SHARED_GET_ONLINE_OFFLINE_ORDER_SUCCESS: { subOrderCode: string; allOrders: OnlineOfflineOrder[] };
  }
}

const allOrders: Reducer<ShopOrderList> = (state = { orders: [], pagination: {} }, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_ALL_ORDERS_SUCCESS:
      // An empty payload keeps the orders already there.
      return action.data ?? state;
    case actionTypes.SHARED_GET_ORDER_SUCCESS:
      return { ...state, orders: state.orders?.map((order) => withDetails(order, action.data ?? {})) };
    default:
      return state;
  }
};

/**
 * Enriches the suborder whose code matches the details. An order without such a suborder is
 * returned as the same object, so only the affected order changes identity.
 */
function withDetails(order: ShopOrder, details: ShopSubOrder): ShopOrder {
  const known = order.subOrders?.find(({ code }) => code === details.code);
  if (!known) return order;
  const merged = deepMerge<ShopSubOrder>(known, details);
  // Compares by reference with the entry found above, so a single suborder is swapped and the
  // others keep their place.
  return { ...order, subOrders: order.subOrders?.map((each) => (each === known ? merged : each)) };
}

const noOrders: OnlineOfflineOrderList = { orders: [], totalPages: 1 };

const onlineOfflineOrders: Reducer<OnlineOfflineOrderList> = (state = noOrders, action) => {
  if (action.type === actionTypes.SHARED_GET_ONLINE_OFFLINE_ORDERS_SUCCESS) return action.data ?? state;
  // Failure falls back to one empty page, so totalPages stays 1 and not 0.
  return action.type === actionTypes.SHARED_GET_ONLINE_OFFLINE_ORDERS_FAILURE ? noOrders : state;
};

const subOrder: Reducer<ShopSubOrder> = (state = {}, action) =>
  action.type === actionTypes.SHARED_GET_ORDER_SUCCESS ? (action.data ?? {}) : state;

/** The order of the suborder that was picked last, with that suborder alone. */
const onlineOfflineOrder: Reducer<{ orders: OnlineOfflineOrder[] }> = (state = { orders: [] }, action) => {
  if (action.type !== actionTypes.SHARED_GET_ONLINE_OFFLINE_ORDER_SUCCESS) return state;
  for (const order of action.data.allOrders) {
    // With orders A (suborders 1, 2) and B (suborder 3), the code "3" yields B with suborder 3
    // alone. The search stops at the first match.
    const picked = order.subOrders?.find(({ number }) => number === action.data.subOrderCode);
    if (picked) return { orders: [{ ...order, subOrders: [picked] }] };
  }
  // An unknown code leaves the earlier pick in place.
  return state;
};

export const ordersReducer = combineReducers({
  allOrders,
  allOrdersError: errorFactory("SHARED_GET_ALL_ORDERS"),
  allOrdersLoading: loadingFactory("SHARED_GET_ALL_ORDERS"),
  onlineOfflineOrders,
  onlineOfflineOrdersError: errorFactory("SHARED_GET_ONLINE_OFFLINE_ORDERS"),
  onlineOfflineOrdersLoading: loadingFactory("SHARED_GET_ONLINE_OFFLINE_ORDERS"),
  subOrder,
  onlineOfflineOrder,
  getOrderLoading: loadingFactory("SHARED_GET_ORDER"),
  getOrderError: errorFactory("SHARED_GET_ORDER"),
  getOrderPdfLoading: loadingFactory("SHARED_GET_ORDER_OVERVIEW_PDF"),
  getOrderPdfError: errorFactory("SHARED_GET_ORDER_OVERVIEW_PDF"),
});
