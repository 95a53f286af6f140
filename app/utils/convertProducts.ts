import { getSeoUrl } from "@core/urls/address";
import type { Media } from "@core/urls/media";
import type { ListingProduct, PriceInfo, RatingData } from "./productutils";

/** What searches, campaigns and product cells list: a product with its variants, or the tile of a campaign. */
export interface SearchResultItem {
  /** "PRODUCTDATA" or "CAMPAIGNDATA", in any case. */
  type?: string;
  /** Width of a campaign's tile in columns. */
  resultGridWidth?: number;
  /** The variant to show. */
  selectedVariantCode?: string;
  variantProductWrapperMap?: Record<string, { data?: Variant } | undefined>;
  baseProduct?: { data?: { hotDealData?: { store?: string } } };
  /** Of the recommendation that the product came by. */
  recId?: string | number;
}

interface Variant {
  code?: string;
  name?: string;
  ratingData?: RatingData;
  images?: Media[];
  availabilityStatus?: string;
  url?: string;
  eyecatchers?: string[];
  onlineOnly?: boolean;
  configurable?: boolean;
  priceData?: FlatPrice;
  energyEfficiencyData?: { eeClass?: string; eeClassColor?: string };
}

interface FlatPrice {
  price?: number;
  oldPrice?: number;
  recommended?: number;
  savedPercent?: number;
  numberOfAsterisks?: number;
}

/** A product whose price stands in fields of its own, as campaigns inside content pages have it. */
export interface FlatPriceItem extends FlatPrice, Omit<ListingProduct, "price"> {
  /** Codes of its labels, separated by blanks. */
  cssClasses?: string;
}

/** Campaigns wider than a tile have no place among the products. */
export function convertRESTSearchV2DTO(items: SearchResultItem[] = []): ListingProduct[] {
  return items.flatMap((item): ListingProduct[] => {
    const type = item.type?.toLowerCase();
    if (type === "productdata") return [toListingProduct(item)];
    return type === "campaigndata" && (item.resultGridWidth ?? 1) <= 1 ? [item] : [];
  });
}

function toListingProduct(item: SearchResultItem): ListingProduct {
  const variant = item.variantProductWrapperMap?.[item.selectedVariantCode ?? ""]?.data ?? {};
  const { code, name, ratingData, onlineOnly, configurable, priceData } = variant;
  return {
    type: item.type,
    recId: item.recId,
    code,
    name,
    ratingData,
    onlineOnly,
    configurable,
    image: variant.images?.[0],
    availability: variant.availabilityStatus?.toLowerCase() ?? "",
    desktopUrl: variant.url,
    seoUrl: getSeoUrl(variant.url),
    subsidiary: item.baseProduct?.data?.hotDealData?.store,
    eyecatcher: variant.eyecatchers,
    price: toPriceInfo(priceData ?? {}),
    savedAmount: getSavedAmount(priceData?.oldPrice, priceData?.price),
    eeClass: variant.energyEfficiencyData?.eeClass,
    eeClassColor: variant.energyEfficiencyData?.eeClassColor,
  };
}

export function convertPriceAndEyecatcher(items: FlatPriceItem[]): ListingProduct[] {
  return items.map((item) => ({
    ...item,
    ...(item.cssClasses && { eyecatcher: item.cssClasses.split(" ").filter(Boolean) }),
    price: toPriceInfo(item),
  }));
}

function toPriceInfo({
  price,
  oldPrice,
  recommended,
  savedPercent,
  numberOfAsterisks,
}: FlatPrice): PriceInfo {
  return {
    current: price,
    old: oldPrice,
    recommended,
    savedPercent,
    showPrice: Boolean(price),
    showOldPrice: showOldPrice(price, oldPrice),
    asterisks: generateAsterisks(numberOfAsterisks),
  };
}

export function showOldPrice(current?: number, old?: number): boolean {
  return current !== undefined && old !== undefined && current < old;
}

/** One for each note that belongs to the price. */
export function generateAsterisks(count = 0): string {
  return "*".repeat(Math.max(Math.floor(count), 0));
}

/** Larger savings are told in whole amounts. */
export function getSavedAmount(old?: number, current?: number): number | null {
  if (old === undefined || current === undefined || !(current < old) || old <= 0) return null;
  const saved = old - current;
  return saved < 50 ? saved : Math.round(saved);
}
