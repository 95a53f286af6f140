/*
 * Builds the client that reads a product's record and its availability for a postal code.
 */
import type { Config } from "@core/configuration/configuration";
import type { ProductRecord } from "@core/product/types";
import type { StoreAvailabilityAnswer } from "@core/stores/StoreAvailability";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function product(config: Config) {
  const api = createApiForEndpoint("/products", "v3", config);
  return {
    // Both values are segments of the path: code "12" and postal code "1010" ask for
    // `/12/availability/1010` below the endpoint.
    getDeliveryInfo: async (code: string, postalCode: string) =>
      api.get<StoreAvailabilityAnswer>(`/${pathSegment(code)}/availability/${pathSegment(postalCode)}`),

    /** `fields` names how much of the record is wanted. */
    getProductDetails: async (code: string, fields: string) =>
      api.get<ProductRecord>(`/${pathSegment(code)}?fields=${fields}`),
  };
}
