import type { FlatPriceItem } from "@core/product/received";
import type { ListingProduct } from "@core/product/types";
import type { Media } from "@core/urls/media";

/** A collection of products that belong together. */
export interface ThemeEntry {
  code: string;
  /** Markup. */
  name?: string;
  image?: Media & { targetUrl?: string };
  /** Markup; the list of themes leaves it out. */
  sujetDescription?: string;
}

export interface ThemeList {
  themes?: ThemeEntry[];
}

export interface ThemeAnswer extends ThemeEntry {
  products?: { products?: FlatPriceItem[] };
}

export interface Theme extends ThemeEntry {
  products: ListingProduct[];
}

/** The products of a theme that are offered one at a time, in their order. */
export interface Inspirations<Product = ListingProduct> {
  products?: Product[];
}
