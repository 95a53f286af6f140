import { byDistance } from "@core/stores/byDistance";
import { isWarehouse, type Subsidiary } from "@core/stores/Subsidiary";
import { round } from "es-toolkit";

/** Turns the metres of an answer into kilometres, in the records themselves. */
export function convertDistance<Store extends Pick<Subsidiary, "distance">>(
  stores: Store[],
  divisor = 1000,
  decimalPlaces = 0,
): Store[] {
  for (const store of stores) {
    if (typeof store.distance === "number") store.distance = round(store.distance / divisor, decimalPlaces);
  }
  return stores;
}

/** The stores that the country shows, the nearest first. */
export function prepareSubsidiaries(
  stores: Subsidiary[] | null | undefined,
  displayWarehouses = false,
): Subsidiary[] {
  return (stores ?? []).filter((store) => displayWarehouses || !isWarehouse(store)).sort(byDistance);
}
