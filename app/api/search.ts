/*
 * Asks for search suggestions and for the carousels of an empty search.
 */
import type { Config } from "@core/configuration/configuration";
import type { EmptySearchCarousels, SuggestEntry } from "@core/search/types";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function search(config: Config) {
  const api = createApiForEndpoint("", config);
  return {
    // The term enters the query unchanged, so the caller must URL-encode it first: a raw `&` would
    // cut it short.
    getSuggestSearch: (encodedTerm: string) => api.get<SuggestEntry[]>(`fhsuggest?term=${encodedTerm}`),
    getEmptySearchCarousels: () =>
      api.get<EmptySearchCarousels>("campaign/emptySearchResult", { apiVersion: "v2" }),
  };
}
