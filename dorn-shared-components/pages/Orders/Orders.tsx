/*
 * Loads one page of shop orders and lists it, with a notice when there is nothing to show and a
 * footer for paging. The page number comes from the address, the load action is run for it, and
 * the orders are then read from the Redux store, not from the result of the load. One shared
 * submit serves the PDF downloads of all orders.
 */
import { useSubmit } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import { useLocation } from "@core/router/RouterContext";
import { getAllOrders, getOrderPdf } from "@shared/actions/orders";
import ApiErrorMessage from "@shared/components/orders/ApiErrorMessage";
import { OrderListFooter, OrderListPage, pageOfQuery } from "@shared/components/orders/OrderListPage";
import Message from "@shared/components/text/Message";
import type { SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useEffect } from "react";
import { useSelector } from "react-redux";
import { Order } from "./components/Order";

/** A customer's orders from the online shop, page by page. */
export default ClassNamePrefix(function Orders() {
  const page = pageOfQuery(useLocation().search);
  // The address counts pages from 1, the request from 0: page 1 asks for 0.
  const { state, failure } = useLoad(getAllOrders(page - 1), page);
  const download = useSubmit(getOrderPdf);
  const { orders = [], pagination = {} } = useSelector(
    ({ sharedOrders }: SharedState) => sharedOrders.allOrders,
  );
  // Counts from 0 like the request, which is why the footer is told `startWithZero`.
  const { currentPage = 0, totalPages = 1 } = pagination;

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page is read from the top
  useEffect(() => void window.scrollTo(0, 0), [orders[0]?.code]);

  const loading = state === "loading";
  // The list depends on this alone and not on `loading`, so orders still in the store stay visible
  // while loading.
  const hasOrders = orders.length > 0;

  // A running PDF download shows the page as loading too, but does not hide the footer.
  return (
    <OrderListPage loading={loading || download.isRunning}>
      {hasOrders && (
        <ul className="orders -list">
          {orders.map((order) => (
            <Order key={order.code} order={order} getOrderPdf={download.submit} />
          ))}
        </ul>
      )}
      {!loading &&
        !hasOrders &&
        (failure?.unanswered ? (
          <ApiErrorMessage statusCode={500} />
        ) : (
          <Message code="shared.orders.no-order.text" tagName="p" className="order-panel" />
        ))}
      <OrderListFooter
        pages={!loading && hasOrders ? { currentPage, totalPages, startWithZero: true } : undefined}
      />
    </OrderListPage>
  );
});
