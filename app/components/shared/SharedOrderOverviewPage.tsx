/*
 * Draws the order list inside a frame that stays when the gate draws nothing.
 */
import Orders from "@shared/pages/Orders/Orders";
import { SharedGate } from "./SharedGate";
import { SharedTitleBar } from "./SharedTitleBar";

export default function SharedOrderOverviewPage() {
  return (
    <SharedTitleBar>
      <SharedGate>
        <Orders />
      </SharedGate>
    </SharedTitleBar>
  );
}
