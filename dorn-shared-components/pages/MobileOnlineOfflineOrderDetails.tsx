/*
 * Shows one suborder, found by its number among the orders in the store. `useOrderOf` requests a
 * list when no listed order holds the number, dispatches the pick, and reads the picked order back
 * through a selector. The component then draws the header and the products from that order's first
 * suborder. A running status lookup covers the page with the same loading state as the request.
 */
import type { OnlineOfflineOrder } from "@core/order/OnlineOfflineOrder";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import type { RouteProperties } from "@core/router/RouterContext";
import { getOnlineOfflineOrder, getOnlineOfflineOrders } from "@shared/actions/orders";
import { Fact } from "@shared/components/orders/Label";
import {
  numbersIn,
  SuborderHeader,
  SuborderMissing,
  SuborderPage,
} from "@shared/components/orders/SuborderPage";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { transformOrderDetail } from "@shared/selectors/onlineofflineorders";
import { addressesOfSubOrder, getAddresses } from "@shared/utils/addressUtils";
import { getOrderStatusRedirect } from "@shared/utils/orderStatusUtils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { formatPrice } from "@shared/utils/priceFormatUtils";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";
import { ProductList } from "./OnlineOfflineOrders/components/ProductList";
import { getTotalPrice } from "./OnlineOfflineOrders/subOrders";
import { useOrderStatusLookup } from "./OnlineOfflineOrders/useOrderStatusLookup";

/** The page of one suborder of a purchase, online or in a store. */
export default ClassNamePrefix(function MobileOnlineOfflineOrderDetails({
  match,
}: Pick<RouteProperties, "match">) {
  const { code = "", parentordercode } = numbersIn(match);
  const { config } = useAppContext();
  const { order, isLoading, failure } = useOrderOf(code);
  const { getOrderStatus, isLookingUp } = useOrderStatusLookup();

  // Just the first suborder is drawn, so the picked order has to carry the wanted one in first
  // place.
  const subOrder = order?.subOrders?.[0];
  // An empty object takes the place of an order that isn't there yet, because the addresses are
  // worked out before `subOrder` is checked.
  const addresses = addressesOfSubOrder(getAddresses(order ?? {}).addresses, subOrder?.customerAddresses);

  return (
    <SuborderPage number={code} loading={isLoading || isLookingUp}>
      {subOrder && (
        <>
          <SuborderHeader created={subOrder.createdAt} className={subOrder.subOrderType ?? "kv"}>
            <Fact label="shared.orders.orderCodeTitle">{code}</Fact>
            <Fact label="shared.cost.total">{formatPrice(config, getTotalPrice(subOrder))}</Fact>
            {parentordercode && <Fact label="shared.order.parentorder">{parentordercode}</Fact>}
          </SuborderHeader>
          <ProductList
            subOrder={subOrder}
            addresses={addresses}
            orderStatusRedirect={getOrderStatusRedirect(addresses, code)}
            getOrderStatus={getOrderStatus}
          />
          <hr className="section-seperator _hidden-sm-up" />
        </>
      )}
      {!subOrder && !isLoading && <SuborderMissing failure={failure} />}
    </SuborderPage>
  );
});

/** The back end hands out no single suborder: it is picked from the loaded list, or from one that is searched for it. */
function useOrderOf(code: string) {
  const dispatch = useDispatch<SharedDispatch>();
  const orders = useSelector(({ sharedOrders }: SharedState) => sharedOrders.onlineOfflineOrders.orders);
  // Serves both for the list and for the picked order, so the two agree on what a match is. An
  // order without `subOrders` gives undefined, which counts as no match.
  const holdsIt = ({ subOrders }: OnlineOfflineOrder) => subOrders?.some(({ number }) => number === code);
  const isListed = orders.some(holdsIt);
  // When the number is already listed, `false` takes the place of the request and the orders in
  // the store are used. Otherwise the number is passed on as the third argument, to search for it.
  const { state, failure } = useLoad(!isListed && getOnlineOfflineOrders(null, null, code), code);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every new list is picked from anew
  useEffect(() => dispatch(getOnlineOfflineOrder(code)), [dispatch, code, orders]);

  // What was picked for an earlier page stays in the store.
  const order = useSelector(transformOrderDetail).find(holdsIt);
  // A listed order that isn't picked yet counts as loading. The effect above runs after the
  // render, so without this the page would briefly show `SuborderMissing` for an order that does
  // exist.
  return { order, isLoading: state === "loading" || (isListed && !order), failure };
}
