/*
 * Draws the order list with the gate around the frame, so outside the phone app nothing is drawn
 * at all.
 */
import OnlineOfflineOrders from "@shared/pages/OnlineOfflineOrders/OnlineOfflineOrders";
import { SharedGate } from "./SharedGate";
import { SharedTitleBar } from "./SharedTitleBar";

export default function SharedOnlineOfflineOrderOverviewPage() {
  return (
    <SharedGate>
      <SharedTitleBar>
        <OnlineOfflineOrders />
      </SharedTitleBar>
    </SharedGate>
  );
}
