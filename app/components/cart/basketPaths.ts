/*
 * Builds the addresses to which the basket screens lead. Product and store codes are encoded
 * before they enter a path.
 */
import type { CartEntry } from "@core/basket/Basket";
import { referenceOf } from "@core/basket/entries";
import type { Config } from "@core/configuration/configuration";
import { safeEncode } from "@core/urls/safeEncode";

/** The query tells two configurations of one product apart. */
export function storeSelectionPath(entry: CartEntry): string {
  const { productCode, configuredId } = referenceOf(entry);
  // Product shelf in configuration 2 ends in /storeselection?configuredId=2. Without an id the
  // question mark goes as well.
  const query = configuredId ? `?${new URLSearchParams({ configuredId })}` : "";
  return `/cart/options/${safeEncode(productCode)}/storeselection${query}`;
}

export const storePath = (storeCode: string) => `/subsidiaries/${safeEncode(storeCode)}`;

/** Where there are more products. */
export const categoriesPath = (config: Config) => `/${config.get("localizedRoutes.categories")}/`;
