import type { Place } from "@core/stores/Position";
import type { Path } from "history";
import type { StateSnapshot } from "react-virtuoso";

export type ListingName = "productlisting" | "schnaeppchenlisting";

interface ListingMemory {
  /** The address whose products the slice holds. */
  lastLocation?: Pick<Path, "pathname" | "search">;
  /** How far they were scrolled; absent at the top. */
  listingState?: StateSnapshot;
  /** Where the near tab of the bargains looks. */
  place?: Place;
}

/** Outlives the screens, so that a customer comes back to the same products at the same place. No server writes it. */
export const listingMemory: Record<ListingName, ListingMemory> = {
  productlisting: {},
  schnaeppchenlisting: {},
};
