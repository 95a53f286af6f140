/*
 * Draws the details of an order for the matched route. The gate is outermost here, so outside the
 * phone app not even title bar and footer appear.
 */
import type { RouteProperties } from "@core/router/RouterContext";
import MobileOnlineOfflineOrderDetails from "@shared/pages/MobileOnlineOfflineOrderDetails";
import { SharedGate } from "./SharedGate";
import { SharedTitleBar } from "./SharedTitleBar";

export default function SharedOnlineOfflineOrderDetailPage({ match }: Pick<RouteProperties, "match">) {
  return (
    <SharedGate>
      <SharedTitleBar>
        <MobileOnlineOfflineOrderDetails match={match} />
      </SharedTitleBar>
    </SharedGate>
  );
}
