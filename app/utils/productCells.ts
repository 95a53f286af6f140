import type { SearchResultItem } from "./convertProducts";

/** A campaign whose products are wanted. */
export interface CampaignSearch {
  campaignId?: string;
  maxShown?: number;
}

export interface Campaign {
  campaignId?: string;
  items?: SearchResultItem[];
}

/** Products that were asked for by their codes. */
export interface CellData {
  listingData?: SearchResultItem[];
}
