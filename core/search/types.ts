import type { PlainProductEntry } from "@core/product/received";

/** What the back end suggests for a typed text. */
export interface SuggestEntry {
  /** "1keywords", "2categories" or "3products"; the shop shows no others. */
  type?: string;
  id?: string;
  label?: string;
  /** Its address in the shop for large screens. */
  url?: string;
  /** How many products a keyword or a category has. */
  count?: number;
  image?: string;
  /** Markup. */
  price?: string;
}

export interface Suggestion extends SuggestEntry {
  label: string;
  /** A path of this shop. */
  url: string;
  /** Markup, with the typed text marked; products have none. */
  highlightedLabel?: string;
}

export type SuggestSearchData = Record<"keywords" | "categories" | "products", Suggestion[]>;

/** What is offered after a search without result. */
export interface EmptySearchCarousels {
  topsellerProducts?: PlainProductEntry[];
  recommendedProducts?: PlainProductEntry[];
}
