/*
 * Maps the addresses of the order status to their screens. The inquiry and the warning are named
 * here, the screens that need a purchase come from `purchaseRoutes`, and whatever matches none of
 * them ends at the 404 page.
 */
import { Error404 } from "@app/components/error/Error404";
import { OrderStatusRoute } from "@app/routing/OrderStatusRoute";
import { useAppContext } from "@core/react/AppContext";
import { Route } from "@core/router/Route";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { OrderStatusInquiry } from "./OrderStatusInquiry";
import { OrderStatusWarning } from "./OrderStatusWarning";
import { purchaseRoutes } from "./purchaseRoutes";

export default function OrderStatusRoutes({ location }: Pick<RouteProperties, "location">) {
  const segment = useAppContext().config.route("orderstatus");
  // Accepts the configured segment as well as the fixed one. With the segment "auftrag" the base
  // is "/(auftrag|orderstatus)", so "/auftrag/warning" and "/orderstatus/warning" both open the
  // warning. The route without a path must stay last, as it matches everything.
  const base = `/(${segment}|orderstatus)`;
  return (
    <Switch location={location}>
      <OrderStatusRoute path={base} exact component={OrderStatusInquiry} />
      <OrderStatusRoute path="/orderstatus/inquiry" exact component={OrderStatusInquiry} />
      <OrderStatusRoute path={`${base}/warning`} exact component={OrderStatusWarning} />
      {purchaseRoutes(base)}
      <Route component={Error404} />
    </Switch>
  );
}
