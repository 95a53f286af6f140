/*
 * Builds the client that fetches postal code suggestions for a piece of text.
 */
import type { Config } from "@core/configuration/configuration";
import type { SuggestionsAnswer } from "@core/stores/PostalCodeSuggestion";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function postalCode(config: Config) {
  const api = createApiForEndpoint("/postalcodes", "v3", config);
  return {
    // The text is part of the path, not of the query, hence `pathSegment`.
    getPostalCodeSuggestions: async (text: string) =>
      api.get<SuggestionsAnswer>(`/search/${pathSegment(text)}`),
  };
}
