import type { ListingAnswer, OfferIds } from "@core/product/received";
import type { ListingItem } from "@core/product/types";
import type { Failure } from "@core/requests/outcome";

/** Two tiles; the last row of a page may have one. */
export interface ListingRow {
  products: ListingItem[];
}

/** The pages of a listing that have arrived, ready to draw. Empty until the first is there. */
export interface ListingData extends Pick<ListingAnswer, "productCount" | "restType" | "seoData"> {
  productPages?: ListingRow[][];
  pageCount?: number;
  /** Items as the back end counts them: also campaigns, and those that no tile shows. */
  productsLoadedCount?: number;
  /** Whether the latest page holds a product. */
  hasProductsInStore?: boolean;
  hasMoreProducts?: boolean;
  categoryName?: string;
  offerIds?: OfferIds;
}

/** What a listing is of, whatever its filters. Parts that it lacks are empty. */
export interface ListingSubject {
  category: string;
  /** The geo segment of the bargains near a place. */
  geo: string;
  term: string;
  order: string;
}

/** A page as it has arrived. */
export interface ReceivedPage {
  productList: ListingAnswer;
  subject: ListingSubject;
  searchTerm?: string | null;
  offerIds?: OfferIds;
}

/** The shape of the slices `productlisting`, `facets` and `schnaeppchenlisting`. */
export interface ListingSlice {
  /** The latest page. */
  rawData: Partial<ReceivedPage>;
  listingData: ListingData;
  error: Failure | null;
  loading: boolean;
}
