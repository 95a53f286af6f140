import type { CartEntry } from "@core/basket/Basket";
import { referenceOf } from "@core/basket/entries";

/** The query tells two configurations of one product apart. */
export function storeSelectionPath(entry: CartEntry): string {
  const { productCode, configuredId } = referenceOf(entry);
  const query = configuredId ? `?${new URLSearchParams({ configuredId })}` : "";
  return `/cart/options/${encodeURIComponent(productCode)}/storeselection${query}`;
}
