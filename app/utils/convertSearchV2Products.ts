/*
 * Makes tiles of entries that carry their data directly, without a map of variants. Prices lie one
 * level down in value here, so they are unpacked before the shared rules of convertProducts are
 * applied.
 */
import type { PlainProductEntry } from "@core/product/received";
import type { ListingProduct } from "@core/product/types";
import { getSeoUrl } from "@core/urls/address";
import { getSavedAmount, toPriceInfo } from "./convertProducts";

export function convertSearchV2Products(entries?: PlainProductEntry[] | null): ListingProduct[] {
  // Null or undefined entries give an empty list. An entry without prices passes undefined on,
  // which leads to a hidden price and a savedAmount of null.
  return (entries ?? []).map((entry) => {
    const { code, name, ratingData, onlineOnly, configurable, eeClass, eeClassColor, price, oldPrice } =
      entry;
    return {
      code,
      name,
      ratingData,
      onlineOnly,
      configurable,
      eeClass,
      eeClassColor,
      image: entry.picture,
      subsidiary: entry.store,
      availability: entry.availabilityStatus?.toLowerCase() ?? "",
      desktopUrl: entry.url,
      seoUrl: getSeoUrl(entry.url),
      eyecatcher: entry.eyecatchers?.map((eyecatcher) => eyecatcher.code) ?? [],
      savedAmount: getSavedAmount(oldPrice?.value, price?.value),
      price: toPriceInfo({
        price: price?.value,
        oldPrice: oldPrice?.value,
        savedPercent: entry.savedPercent,
        numberOfAsterisks: price?.specialOfferType?.numberOfAsterisks,
      }),
    };
  });
}
