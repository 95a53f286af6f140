import { loadInBackground } from "@core/loadModule";
import { useOnDemand } from "@core/react/useOnDemand";
import type { RatingStars } from "@shared/components/ratings/RatingStars";
import type { ComponentProps } from "react";
import { SharedGate } from "./SharedGate";

type Stars = ComponentProps<typeof RatingStars>;

export function SharedRatingStars(stars: Stars) {
  return (
    <SharedGate>
      <LoadedStars {...stars} />
    </SharedGate>
  );
}

/** Once they are there, tiles are drawn with them at once. */
let known: { RatingStars: typeof RatingStars } | undefined;

/** The phone app fetches them when it starts; the web, which never shows them, does without. */
export const loadRatingStars = () =>
  import("@shared/components/ratings/RatingStars").then((module) => {
    known = module;
    return module;
  });

function LoadedStars(stars: Stars) {
  const loaded = useOnDemand(loadRatingStars, !known, loadInBackground);
  const module = known ?? loaded;
  return module && <module.RatingStars {...stars} />;
}
