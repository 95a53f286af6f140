import type { Basket, CartEntry, EntryReference } from "./Basket";

type WithEntries = Pick<Basket, "entries">;

export function referenceOf({ product }: CartEntry): EntryReference {
  const configuredId = product.configuredProduct && product.configuredProductData?.configuredId;
  return { productCode: product.code, ...(configuredId && { configuredId }) };
}

/** Tells the rows of a list apart. */
export function keyOfEntry(entry: CartEntry): string {
  return Object.values(referenceOf(entry)).join(" ");
}

/** A configuration is found by its id, whatever code the back end has given to its product. */
export function findEntry(
  { entries }: WithEntries,
  { productCode, configuredId }: EntryReference,
): CartEntry | undefined {
  return entries?.find(({ product, removed }) => {
    if (removed) return false;
    if (!configuredId) return !product.configuredProduct && product.code === productCode;
    return product.configuredProduct && product.configuredProductData?.configuredId === configuredId;
  });
}

/** The positions that are to be picked up, but nobody knows where. */
export function getCartEntriesWithoutSelectedStore({ entries }: WithEntries): CartEntry[] {
  return (entries ?? []).filter(
    ({ selectedDeliveryOption, selectedStore }) =>
      selectedDeliveryOption === "selfservice" && !selectedStore?.code,
  );
}
