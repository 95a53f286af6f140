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
