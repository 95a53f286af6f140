import { loadModule } from "@core/loadModule";
import type { OnlineOfflineOrderList } from "@core/order/OnlineOfflineOrder";
import type { OrderStatusData } from "@core/order/OrderStatusData";
import type { ShopOrderList, ShopSubOrder } from "@core/order/ShopOrder";
import { parseQuery } from "@core/urls/query";
import { actionTypes } from "@shared/actionTypes";
import { type OrderSearch, orders } from "@shared/api/orders";
import { orderstatus } from "@shared/api/orderstatus";
import type { SharedThunk } from "@shared/reducers/reducers";
import { filedownload } from "@shared/utils/filedownload";
import { showErrors } from "./errors";
import { read, type SharedRequest } from "./requests";
import { write } from "./writes";

export function getOnlineOfflineOrders(...search: OrderSearch): SharedRequest<OnlineOfflineOrderList> {
  return read({
    type: actionTypes.SHARED_GET_ONLINE_OFFLINE_ORDERS,
    async send({ config }) {
      const answer = (await answerOfTestSwitch()) ?? (await orders(config).getOnlineOfflineOrders(...search));
      return { orders: [], totalPages: 1, ...answer };
    },
  });
}

/** Picks a suborder out of the list that is loaded. */
export function getOnlineOfflineOrder(subOrderCode: string): SharedThunk {
  return (dispatch, getState) => {
    const allOrders = getState().sharedOrders.onlineOfflineOrders.orders;
    dispatch({
      type: actionTypes.SHARED_GET_ONLINE_OFFLINE_ORDER_SUCCESS,
      data: { subOrderCode, allOrders },
    });
  };
}

/** Pages are counted from 0. */
export function getAllOrders(page: number): SharedRequest<ShopOrderList> {
  return read({
    type: actionTypes.SHARED_GET_ALL_ORDERS,
    send: ({ config }) => orders(config).getAllOrders(page),
  });
}

/** The details of one shop suborder; several rows may ask at once. */
export function getOrder(code: string): SharedRequest<ShopSubOrder> {
  return read({
    type: actionTypes.SHARED_GET_ORDER,
    key: code,
    send: ({ config }) => orders(config).getOrder(code),
  });
}

/** Saves the confirmation of a shop order. Like a write, it ignores a second press and tells its failure. */
export function getOrderPdf(code: string): SharedRequest<Blob> {
  return async (dispatch, getState) => {
    const outcome = await dispatch(
      write({
        type: actionTypes.SHARED_GET_ORDER_OVERVIEW_PDF,
        key: code,
        async send({ config }) {
          const content = await orders(config).getOrderPdf(code);
          if (typeof content?.size !== "number") throw new Error("No file came");
          return content;
        },
      }),
    );
    if (outcome.state === "done") {
      await filedownload(outcome.answer, `order-${code}.pdf`).catch(() => {
        dispatch(
          showErrors({ errors: [{ message: getState().locale.getMessage("error.message.default") }] }),
        );
      });
    }
    return outcome;
  };
}

/** The order status screens keep their state by the two values, so the answer always names them. */
export function getOrderStatus(orderCode: string, lastname: string): SharedRequest<OrderStatusData> {
  return read({
    type: actionTypes.SHARED_GET_ORDERSTATUS,
    async send({ config }) {
      const answer = await orderstatus(config).getOrderStatus(orderCode, lastname);
      if (!answer?.customerName && !answer?.orders?.length) throw new Error("The answer holds no purchase.");
      return { orderCode, lastname, ...answer };
    },
  });
}

/** Testers ask for an empty list, a failure or a sample by the query of the page's own address. */
async function answerOfTestSwitch(): Promise<OnlineOfflineOrderList | undefined> {
  const { testingNoResult, errorCode, testingMockData } = parseQuery(window.location.search, true);
  if (testingNoResult) return { totalPages: 1, orders: [] };
  if (errorCode) {
    const error = {
      message: "Customerrorthrown - we actually do not care about this, only about the code",
      restType: "Error",
      type: "CustomError",
      status: Number.parseInt(errorCode, 10),
    };
    throw { errors: [error], restType: "ErrorList" };
  }
  const sample = testingMockData && (await loadModule(() => import("@shared/api/ordersSample")));
  return sample ? sample.ordersSample : undefined;
}
