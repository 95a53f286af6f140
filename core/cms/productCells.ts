/** A campaign whose products are wanted. */
export interface CampaignSearch {
  campaignId?: string;
  maxShown?: number;
}

export interface Campaign {
  campaignId?: string;
  items?: CellItem[];
}

/** A product of a campaign, or one that was asked for by its code. */
export interface CellItem {
  type?: string;
  selectedVariantCode?: string;
  /** Of the recommendation that the product came by. */
  recId?: string;
}

export interface CellData {
  listingData?: CellItem[];
}
