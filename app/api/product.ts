import { getNetworkProps, PROPERTIES } from "@app/utils/networkutils";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import type { DeliveryInfo, ListingAnswer, OfferIds, ProductAnswer } from "@core/product/received";
import type { UnitBasedData } from "@core/product/types";
import type { Position } from "@core/stores/Position";
import { decodeText } from "@core/urls/decodeText";
import { pathSegment } from "@core/urls/pathSegment";
import { replaceQueryParam } from "@core/urls/queryParams";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** Codes and filters come from addresses and scanned labels; one that would lead elsewhere fails unsent. */
export function product(config: Config) {
  const api = createApiForEndpoint("/product", config);
  return {
    getProduct: async (code: string) => api.get<ProductAnswer>(codeSegment(code)),

    async getDeliveryInfoByPosition(code: string, { lat, lng }: Partial<Position> = {}) {
      const query = lat === undefined || lng === undefined ? "" : `?latitude=${lat}&longitude=${lng}`;
      return api.get<DeliveryInfo>(`${codeSegment(code)}/deliveryinfo${query}`);
    },

    getOfferIDs: () => api.get<OfferIds>("offerids"),

    /** `params` continues the query, so it begins with "&". */
    async getProductListing(pagingOffset: number, category = "all", params = "", facets = "") {
      const path = (category && `${category.toLowerCase()}/`) + facets.replace(/^\/+/, "");
      const paging = `paging.offset=${pagingOffset}&numProducts=${pageSize(config)}`;
      const query = paging + replaceQueryParam(params, "s", null, "fh_search");
      return api.get<ListingAnswer>(`search/${encodePath(path)}?${query}`, { apiVersion: "v2" });
    },

    getCalculatedUnitBasedData: async (code: string, neededAmount: string) =>
      api.get<UnitBasedData>(`calculateunitbaseddata/${codeSegment(code)}/${pathSegment(neededAmount)}`),
  };
}

function codeSegment(code: string): string {
  if (!/^[\w-]+$/.test(code)) throw new Error("No product has such a code");
  return code;
}

/** A path comes encoded from an address and plain from a filter's values. */
function encodePath(path: string): string {
  return path.split("/").map(decodeText).map(pathSegment).join("/");
}

function pageSize(config: Config): number {
  const type = environment().networkEffectiveType?.toLowerCase() || "default";
  const hasProfile = environment().isSSR || type in PROPERTIES;
  return (!hasProfile && config.get("productListingPageSize")) || getNetworkProps(type).products.number;
}
