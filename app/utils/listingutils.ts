import type { Config } from "@core/configuration/configuration";
import type { ListingData, ListingSubject } from "@core/listing/types";
import type { QueryAlternative } from "@core/product/received";
import { parseQuery } from "@core/urls/query";
import { safeDecode } from "@core/urls/safeDecode";

/** Which products to list, and in which order. */
export interface ListingQuery {
  /** As in "c1c2-categories" or "kategorien-c1c2". */
  category?: string;
  /** The filter path, in the browser's form or the back end's. */
  facets?: string;
  /** Continues the request's query, so it begins with "&". */
  params?: string;
  geoListingParams?: string | null;
}

/** The query of an address as the `params` of a request. The back end's own order is never named to it. */
export const toParams = (search: string) =>
  search.replace(/[?&]selectedSortBy=popular(?=&|$)/i, "").replace(/^\?/, "&");

/** The term of a query as it stands there, still encoded. */
export const searchTermOf = (query: string) => parseQuery(query, false).s ?? "";

/** A category as the product search wants it. */
export function renameCategory(config: Config, category: string): string {
  const word = config.get("categoryFacet");
  const renamed = category.replace(/-(brand|parentcategories)/, "-v_$1");
  if (!word || !renamed.includes(word)) return renamed;
  return [...renamed.split("-").filter((part) => part !== word), "categories"].join("-");
}

export function subjectOf(config: Config, query: ListingQuery): ListingSubject {
  return {
    category: renameCategory(config, query.category ?? "").toLowerCase(),
    geo: query.geoListingParams ?? "",
    term: safeDecode(searchTermOf(query.params ?? "")),
    order: parseQuery(query.params ?? "", false).selectedSortBy ?? "",
  };
}

/** The back end wants the position of the last item that has arrived. Nothing when no page follows. */
export function nextPagingOffset(listing: ListingData): number | undefined {
  const { hasMoreProducts, hasProductsInStore, productsLoadedCount = 0 } = listing;
  return hasMoreProducts && hasProductsInStore ? productsLoadedCount - 1 : undefined;
}

/** The terms that were searched in place of the customer's. */
export function getSearchAlternatives(alternatives: QueryAlternative[] = []) {
  return alternatives
    .filter(({ executed }) => executed)
    .map(({ value, className }) => ({ value, className }));
}
