import type { StoreAvailability } from "@core/stores/StoreAvailability";

type Value = string | number | undefined;

const values = {
  SUBSIDIARY: ({ name }) => name,
  // The best stock first.
  AVAILABILITY: ({ formattedSubsidiaryStockStatusIndex: index }) => index && -index,
  DEPARTMENT: ({ formattedFloor }) => formattedFloor,
  COLLECTION: ({ inSubsidiaryReorderTimeIndex }) => inSubsidiaryReorderTimeIndex,
  DISTANCE: ({ distance }) => distance,
} satisfies Record<string, (entry: StoreAvailability) => Value>;

export type SortKey = keyof typeof values;

export interface Sorting {
  key: SortKey;
  descending: boolean;
}

/** A column sorts upwards first, and turns round at every further tap. */
export function nextSorting(sorting: Sorting | undefined, key: SortKey): Sorting {
  return { key, descending: sorting?.key === key && !sorting.descending };
}

/** By the key and then by distance; descending turns the whole list round. */
export function sortAvailability(entries: StoreAvailability[], sorting?: Sorting): StoreAvailability[] {
  if (!sorting) return entries;
  const value = values[sorting.key];
  const sorted = [...entries].sort(
    (one, other) => compare(value(one), value(other)) || compare(one.distance, other.distance),
  );
  return sorting.descending ? sorted.reverse() : sorted;
}

/** Texts go by their character codes; what has no value comes last. */
function compare(one: Value, other: Value): number {
  if (one === other) return 0;
  if (one === undefined) return 1;
  return other === undefined || one < other ? -1 : 1;
}
