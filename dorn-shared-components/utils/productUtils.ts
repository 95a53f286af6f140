import { getProductCodeFromUrlParam } from "@core/product/productCode";

export type AvailabilityLevel = "NONE" | "LOW" | "HIGH";

export const NO_AVAILABILITY = 0;
export const HIGH_AVAILABILITY = 2;

export function getProductCodeFromParams(params?: { productUrlParam?: string }): string | null {
  return getProductCodeFromUrlParam(params?.productUrlParam);
}

/** A store that names no stock, or a negative one, counts as well stocked. */
export function getProductAvailability(stockStatus = HIGH_AVAILABILITY): AvailabilityLevel {
  if (stockStatus === NO_AVAILABILITY) return "NONE";
  return stockStatus > NO_AVAILABILITY && stockStatus < HIGH_AVAILABILITY ? "LOW" : "HIGH";
}
