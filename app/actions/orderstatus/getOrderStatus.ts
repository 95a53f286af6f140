/*
 * Reads the status of an order and keeps with it what it was looked up by.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { orderstatus } from "@app/api/orderstatus";
import type { OrderStatusData, OrderStatusLookup } from "@core/order/OrderStatusData";

export function getOrderStatus({ orderCode, lastname }: OrderStatusLookup): AppRequest<OrderStatusData> {
  return read({
    type: actiontypes.REQUEST_ORDERSTATUS,
    // The lookup values come after the spread and so win: "ab12" is sent as typed but kept as
    // "AB12".
    send: async ({ config }) => ({
      ...(await orderstatus(config).getOrderStatus({ orderCode, lastname })),
      orderCode: orderCode.toUpperCase(),
      lastname,
    }),
  });
}
