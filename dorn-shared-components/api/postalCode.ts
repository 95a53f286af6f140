import type { Config } from "@core/configuration/configuration";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

export interface PostalCodeSuggestion {
  id: string;
  /** Postal code and town. */
  label: string;
  /** The postal code alone. */
  value: string;
}

export interface SuggestionsAnswer {
  postalcodes: PostalCodeSuggestion[];
}

export function postalCode(config: Config) {
  const api = createApiForEndpoint("/postalcodes", "v3", config);
  return {
    getPostalCodeSuggestions: async (text: string) =>
      api.get<SuggestionsAnswer>(`/search/${pathSegment(text)}`),
  };
}
