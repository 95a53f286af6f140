/*
 * Draws one order for the matched route, with the gate inside the frame, so title bar and footer
 * remain outside the phone app.
 */
import type { RouteProperties } from "@core/router/RouterContext";
import MobileOrderDetails from "@shared/pages/MobileOrderDetails";
import { SharedGate } from "./SharedGate";
import { SharedTitleBar } from "./SharedTitleBar";

export default function SharedOrderDetailPage({ match }: Pick<RouteProperties, "match">) {
  return (
    <SharedTitleBar>
      <SharedGate>
        <MobileOrderDetails match={match} />
      </SharedGate>
    </SharedTitleBar>
  );
}
