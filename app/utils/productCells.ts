import type { SearchResultItem } from "./convertProducts";

export interface Campaign {
  campaignId?: string;
  items?: SearchResultItem[];
}

/** Products that were asked for by their codes. */
export interface CellData {
  listingData?: SearchResultItem[];
}
