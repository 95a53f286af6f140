/*
 * Reads products, their delivery information, listings and calculated amounts below "/product". A
 * code is checked before it enters a path, and a listing's path is built by productSearchPath.
 * Methods that take such input are async, so a failed check rejects the promise and does not throw
 * at the caller.
 */
import type { Config } from "@core/configuration/configuration";
import type { DeliveryInfo, ListingAnswer, OfferIds, ProductAnswer } from "@core/product/received";
import type { UnitBasedData } from "@core/product/types";
import type { Position } from "@core/stores/Position";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";
import { productSearchPath } from "./productSearchPath";

/** Codes and filters come from addresses and scanned labels; one that would lead elsewhere fails unsent. */
export function product(config: Config) {
  const api = createApiForEndpoint("/product", config);
  return {
    getProduct: async (code: string) => api.get<ProductAnswer>(codeSegment(code)),

    async getDeliveryInfoByPosition(code: string, { lat, lng }: Partial<Position> = {}) {
      // Compares with undefined because 0 is a valid coordinate. A position with one value missing
      // is left out entirely.
      const query = lat === undefined || lng === undefined ? "" : `?latitude=${lat}&longitude=${lng}`;
      return api.get<DeliveryInfo>(`${codeSegment(code)}/deliveryinfo${query}`);
    },

    getOfferIDs: () => api.get<OfferIds>("offerids"),

    async getProductListing(pagingOffset: number, category = "all", params = "", facets = "") {
      const path = productSearchPath(config, pagingOffset, category, params, facets);
      return api.get<ListingAnswer>(path, { apiVersion: "v2" });
    },

    getCalculatedUnitBasedData: async (code: string, neededAmount: string) =>
      api.get<UnitBasedData>(`calculateunitbaseddata/${codeSegment(code)}/${pathSegment(neededAmount)}`),
  };
}

function codeSegment(code: string): string {
  // Takes one or more letters, digits, underscores or hyphens: "offer_12-3" passes, while "" and
  // anything with a slash or dot throw.
  if (!/^[\w-]+$/.test(code)) throw new Error("No product has such a code");
  return code;
}
