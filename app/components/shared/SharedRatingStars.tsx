import { RatingStars } from "@shared/components/ratings/RatingStars";
import type { ComponentProps } from "react";
import { SharedGate } from "./SharedGate";

export function SharedRatingStars(stars: ComponentProps<typeof RatingStars>) {
  return (
    <SharedGate>
      <RatingStars {...stars} />
    </SharedGate>
  );
}
