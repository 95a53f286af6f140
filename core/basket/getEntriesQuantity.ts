import type { CartEntry } from "./Basket";

/** The number of pieces in a basket; what is priced by area counts by its packages. */
export function getEntriesQuantity(entries?: CartEntry[]): number {
  return (entries ?? []).reduce((sum, { product, quantity, packageBasedQuantity = 0 }) => {
    return sum + (product.productUnitDiffersToPriceUnit ? packageBasedQuantity : quantity);
  }, 0);
}
