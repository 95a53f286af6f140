/*
 * Passes its properties unchanged to the ratings page and draws it in the phone app only.
 */
import { RatingsPage } from "@shared/components/ratings/RatingsPage";
import type { ComponentProps } from "react";
import { SharedGate } from "./SharedGate";

export function SharedRatingsPage(block: ComponentProps<typeof RatingsPage>) {
  return (
    <SharedGate>
      <RatingsPage {...block} />
    </SharedGate>
  );
}
