import { PlainContainer } from "@app/components/app/PlainContainer";
import { OrderStatusRoute } from "@app/routing/OrderStatusRoute";
import { headerlessPathName } from "@app/utils/orderStatusPaths";
import { overscrollBounce } from "@core/device/overscrollBounce";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { useEffect } from "react";
import { OrderStatusInquiry } from "./OrderStatusInquiry";
import { purchaseRoutes } from "./purchaseRoutes";

const BASE = `/${headerlessPathName}`;

/** The order status for a frame in another site's page. */
export default function OrderHeaderlessStatusRoutes({ location, history }: RouteProperties) {
  // Otherwise a finger on the frame could not scroll the page around it.
  useEffect(overscrollBounce.allow, []);

  return (
    <PlainContainer history={history} location={location}>
      <Switch location={location}>
        <OrderStatusRoute path={BASE} exact component={OrderStatusInquiry} />
        {purchaseRoutes(BASE)}
      </Switch>
    </PlainContainer>
  );
}
