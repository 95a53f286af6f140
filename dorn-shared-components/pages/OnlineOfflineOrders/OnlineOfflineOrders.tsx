/*
 * Lists the orders that match the selection in the query string. The selection is read from the
 * address and turned into the arguments of the request, and the raw query is the key of the load,
 * so a changed address asks anew. The orders themselves come back through the store and not from
 * the load. They are drawn gradually, and the footer and the contact block wait until the list is
 * complete.
 */
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useGradually } from "@core/react/useGradually";
import { useLoad } from "@core/requests/useLoad";
import { useLocation } from "@core/router/RouterContext";
import { getOnlineOfflineOrders } from "@shared/actions/orders";
import { Contact } from "@shared/components/contact/Contact";
import { OrderListFooter, OrderListPage } from "@shared/components/orders/OrderListPage";
import type { SharedState } from "@shared/reducers/reducers";
import { transformOrderOverview } from "@shared/selectors/onlineofflineorders";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { useEffect } from "react";
import { useSelector } from "react-redux";
import NoResultPage from "./components/NoResultPage";
import { Order } from "./components/Order";
import { OrderFilter, OrderSearch, OrderTabs } from "./components/SelectionControls";
import { searchOf, selectionOf, timespanMessageOf } from "./selection";
import "./OnlineOfflineOrders.css";

/** All that a customer has bought, online and in the stores. The address holds what they have chosen to see. */
export default ClassNamePrefix(function OnlineOfflineOrders() {
  const context = useAppContext();
  const { search } = useLocation();
  // Derived from the address on each render instead of being kept as state, so the tabs, the
  // search and the filter can't drift apart from it.
  const selection = selectionOf(search);
  const { state, failure } = useLoad(getOnlineOfflineOrders(...searchOf(selection)), search);
  const orders = useSelector(transformOrderOverview);
  const cards = useGradually(orders, 1);
  const totalPages = useSelector(
    ({ sharedOrders }: SharedState) => sharedOrders.onlineOfflineOrders.totalPages,
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: every new result is read from the top
  useEffect(() => void window.scrollTo(0, 0), [orders, state]);

  const ordersLoading = state === "loading";
  // Compared by reference, not by length: the list counts as complete when `useGradually` hands
  // back the `orders` array itself. A selector that built a new array on every call would upset
  // this.
  const isComplete = !ordersLoading && cards === orders;
  // Chooses between the list and the notice. The page footer needs at least one order, while the
  // contact block is also drawn without orders if `displayOrders` is something other than `all`.
  const hasOrders = orders.length > 0;
  // A React element is an immutable description, so the same one can be placed both under the
  // filter and above the contact block.
  const separator = <hr className="section-seperator _hidden-sm-up" />;

  return (
    <OrderListPage loading={ordersLoading} className="onlineofflineorders">
      <OrderTabs displayOrders={selection.displayOrders} />
      <div
        className={clsx("order-selection _flex", environment().isMobile ? "-col" : "justify-content-between")}
      >
        <OrderSearch searchTerm={selection.searchTerm} />
        <OrderFilter {...selection} />
        {(selection.timespan || selection.additionalFilter) && separator}
      </div>
      {hasOrders && (
        <ul className="orders -list">
          {cards.map((order, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: an order need not have a code
            <Order key={`${place} ${order.code}`} order={order} />
          ))}
        </ul>
      )}
      {!ordersLoading && !hasOrders && (
        <NoResultPage
          {...selection}
          timespanMessage={timespanMessageOf(context, selection)}
          failure={failure}
        />
      )}
      {isComplete && hasOrders && (
        <OrderListFooter pages={{ currentPage: selection.page, totalPages, startWithZero: false }} />
      )}
      {isComplete && (hasOrders || selection.displayOrders !== "all") && (
        <>
          {separator}
          <Contact />
        </>
      )}
    </OrderListPage>
  );
});
