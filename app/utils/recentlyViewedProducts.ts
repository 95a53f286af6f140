import type { Config } from "@core/configuration/configuration";
import { storage } from "@core/storage/storage";

const KEY = "recentlyViewedProducts";

/** Codes of the products that the customer has looked at on this device, the newest first. */
export function getRecentlyViewedProducts(): string[] {
  const stored = storage.local().get<unknown>(KEY);
  return Array.isArray(stored) ? stored : [];
}

export function addRecentlyViewedProduct(config: Config, productCode: string): void {
  const { maxStored = 12 } = config.get("productcellContainer.recentlyViewedProducts") ?? {};
  const others = getRecentlyViewedProducts().filter((code) => code !== productCode);
  storage.local().set(KEY, [productCode, ...others].slice(0, maxStored));
}
