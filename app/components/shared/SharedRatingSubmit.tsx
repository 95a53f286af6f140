/*
 * Passes its properties unchanged to the rating form, which is drawn in the phone app only.
 */
import { MobileRatingSubmit } from "@shared/components/ratings/MobileRatingSubmit";
import type { ComponentProps } from "react";
import { SharedGate } from "./SharedGate";

export function SharedRatingSubmit(block: ComponentProps<typeof MobileRatingSubmit>) {
  return (
    <SharedGate>
      <MobileRatingSubmit {...block} />
    </SharedGate>
  );
}
