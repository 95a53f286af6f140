import type { Subsidiary } from "./Subsidiary";

type Distant = Pick<Subsidiary, "distance">;

/** Compares for a sort: the nearest first, then those whose distance is null, then those without one. */
export function byDistance(one: Distant, other: Distant): number {
  return groupOf(one) - groupOf(other) || (one.distance ?? 0) - (other.distance ?? 0);
}

function groupOf({ distance }: Distant): number {
  if (distance === undefined) return 2;
  return distance === null ? 1 : 0;
}
