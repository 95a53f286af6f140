/*
 * Turns the items of product lists into tiles, whatever form the back end gave them. convertItems
 * picks the path: search results are read by their selected variant, other lists item by item. All
 * paths meet in toPriceInfo, so a price is shown or hidden by the same rules everywhere. Campaigns
 * pass through unchanged, and input items are never altered.
 */
import type { FlatPrice, FlatPriceItem, ReceivedItem, SearchProductItem } from "@core/product/received";
import type { CampaignRecord, ListingItem, ListingProduct, PriceInfo } from "@core/product/types";
import { getSeoUrl } from "@core/urls/address";

/** Searches and product cells list products with their variants, all others with flat prices. */
export function convertItems(items: ReceivedItem[] | undefined, isSearchResult: boolean): ListingItem[] {
  if (isSearchResult) return convertRESTSearchV2DTO(items);
  return (items ?? []).flatMap((item): ListingItem[] => {
    if (isCampaign(item)) return [item];
    // An item that names a selected variant is read by it even outside a search; the rest have
    // their price lying flat on the item.
    return "selectedVariantCode" in item ? [toListingProduct(item)] : convertPriceAndEyecatcher([item]);
  });
}

/** Campaigns wider than a tile have no place among the products. */
export function convertRESTSearchV2DTO(items?: ReceivedItem[]): ListingItem[] {
  return (items ?? []).flatMap((item): ListingItem[] => {
    if (isSearchProduct(item)) return [toListingProduct(item)];
    // A campaign without a width counts as one tile wide. Items of other types yield an empty
    // array, which flatMap removes.
    return isCampaign(item) && (item.resultGridWidth ?? 1) <= 1 ? [item] : [];
  });
}

export function convertPriceAndEyecatcher(items: FlatPriceItem[]): ListingProduct[] {
  // The spread comes first because price is a number on the item and a PriceInfo on the tile.
  // Without cssClasses, an eyecatcher already on the item stays.
  return items.map((item) => ({
    ...item,
    ...(item.cssClasses && { eyecatcher: item.cssClasses.split(" ").filter(Boolean) }),
    price: toPriceInfo(item),
  }));
}

export function isCampaign(item: ReceivedItem | ListingItem): item is CampaignRecord {
  return item.type?.toLowerCase() === "campaigndata";
}

function isSearchProduct(item: ReceivedItem): item is SearchProductItem {
  return item.type?.toLowerCase() === "productdata";
}

function toListingProduct(item: SearchProductItem): ListingProduct {
  const { selectedVariantCode } = item;
  // If the map lacks the selected variant, the tile keeps its code with an empty name, and the
  // fields below must cope with missing data.
  const variant = item.variantProductWrapperMap?.[selectedVariantCode]?.data ?? {
    code: selectedVariantCode,
    name: "",
  };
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

/**
 * A missing price and a price of 0 both give current 0 and showPrice false. They differ for the
 * old price: beside an old price of 5, it is shown for 0 but not for a missing one.
 */
export function toPriceInfo(flat: FlatPrice): PriceInfo {
  const { price, oldPrice, recommended, savedPercent, numberOfAsterisks } = flat;
  return {
    current: price ?? 0,
    old: oldPrice,
    recommended,
    savedPercent,
    showPrice: Boolean(price),
    showOldPrice: showOldPrice(price, oldPrice),
    asterisks: generateAsterisks(numberOfAsterisks),
  };
}

export function showOldPrice(current?: number, old?: number): boolean {
  return current != null && old != null && current < old;
}

/** One for each note that belongs to the price. */
export function generateAsterisks(count = 0): string {
  // The lower bound is needed because repeat throws a RangeError on a negative count.
  return "*".repeat(Math.max(Math.floor(count), 0));
}

/** Larger savings are told in whole amounts. */
export function getSavedAmount(old?: number, current?: number): number | null {
  // The negated comparison also turns away NaN, which a plain check for current >= old would let
  // through.
  if (old == null || current == null || !(current < old) || old <= 0) return null;
  const saved = old - current;
  // The limit applies to the saving before rounding: 499 - 398.5 = 100.5 gives 101, while 60 -
  // 20.5 stays 39.5. Rounding to cents also clears remainders of the floating-point subtraction.
  return saved < 50 ? Math.round(saved * 100) / 100 : Math.round(saved);
}
