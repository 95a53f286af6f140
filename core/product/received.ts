import type { RawFacet } from "@core/listing/facets";
import type { Media } from "@core/urls/media";
import type { CampaignRecord, ListingProduct, ProductData, RatingData, StoreWithStock } from "./types";

// The shapes in which the back end lists products. The converters make a `ListingProduct` of each.

export type ReceivedItem = SearchResultItem | FlatPriceItem;

/** What searches, campaigns and product cells list. */
export type SearchResultItem = SearchProductItem | CampaignRecord;

export interface SearchProductItem {
  /** "PRODUCTDATA", in any case. */
  type: string;
  /** The variant to show. */
  selectedVariantCode: string;
  variantProductWrapperMap: Record<string, { data: SearchVariant }>;
  baseProduct?: { data?: { hotDealData?: { store?: string } } };
  /** Of the recommendation that the product came by. */
  recId?: string | number;
}

export interface SearchVariant {
  code: string;
  name: string;
  url?: string;
  images?: Media[];
  priceData?: FlatPrice;
  ratingData?: RatingData;
  availabilityStatus?: string;
  eyecatchers?: string[];
  onlineOnly?: boolean;
  configurable?: boolean;
  energyEfficiencyData?: { eeClass: string; eeClassColor: string };
}

export interface FlatPrice {
  price?: number;
  oldPrice?: number;
  recommended?: number;
  savedPercent?: number;
  numberOfAsterisks?: number;
}

/** A product of a theme, of a campaign inside a content page, or beside another product. */
export interface FlatPriceItem extends FlatPrice, Omit<ListingProduct, "price"> {
  /** Codes of its labels, separated by blanks. */
  cssClasses?: string;
}

/** A product of the carousels that follow a search without result. */
export interface PlainProductEntry
  extends Pick<
    ListingProduct,
    "code" | "name" | "ratingData" | "onlineOnly" | "configurable" | "eeClass" | "eeClassColor"
  > {
  url?: string;
  picture?: Media;
  store?: string;
  availabilityStatus?: string;
  eyecatchers?: { code: string }[];
  price?: { value: number; specialOfferType?: { numberOfAsterisks?: number } };
  oldPrice?: { value: number };
  savedPercent?: number;
}

export type ProductAnswer = ProductData<FlatPriceItem>;

export interface DeliveryInfo {
  availabilityInfo?: StoreWithStock[];
}

/** The bargains that are still to be had. */
export interface OfferIds {
  offerIds?: string[];
}

/** A page of a listing. */
export interface ListingAnswer {
  /** "RESTSearchV2DTO"; under any other name the items have flat prices. */
  className: string;
  restType?: string;
  listingData?: ReceivedItem[];
  /** Over all pages. */
  productCount?: number;
  paginationInfo?: { fromIndex: number; numResultsOnPage: number };
  /** Where a search term leads to a page instead of products. */
  redirectURL?: string;
  category?: { name?: string };
  seoData?: { noIndex?: boolean; noFollow?: boolean };
  facets?: RawFacet[];
  queryAlternatives?: QueryAlternative[];
  /** What a search offers beside its result. */
  productCampaigns?: { topsellerProducts?: { products?: FlatPriceItem[] } };
}

/** Another term for one that finds nothing. */
export interface QueryAlternative {
  value: string;
  /** The listing shows its products. */
  executed?: boolean;
  /** A class of the style sheet. */
  className?: string;
}

export interface Campaign {
  campaignId?: string;
  items?: SearchResultItem[];
}

/** Products that were asked for by their codes. */
export interface CellData {
  listingData?: SearchProductItem[];
}
