/*
 * Shapes a product into two kinds of list entry: the nested one of searches and campaigns, and the
 * flat one of themes and product rows. Both start from productRecord and pass its price through
 * flatPrice, so a tile and the product's own screen show the same amount.
 */
import type { FlatPrice, FlatPriceItem, SearchProductItem, SearchVariant } from "@core/product/received";
import { getSeoUrl } from "@core/urls/address";
import type { CountryCode } from "@sandbox/data/countries";
import type { Product } from "@sandbox/data/products";
import { findStore } from "@sandbox/data/stores";
import { productRecord, type SentProduct } from "./productRecord";

/** A product as searches, campaigns and product cells list it. */
export function searchItem(country: CountryCode, product: Product): SearchProductItem {
  const record = productRecord(country, product);
  const { code, eeClass, eeClassColor, mainPicture } = record;
  // The energy data needs both the class and its colour; if either is missing, the whole entry is
  // left out.
  const data: SearchVariant = {
    code,
    name: record.name,
    url: record.desktopUrl,
    images: mainPicture && [mainPicture],
    priceData: flatPrice(record),
    ratingData: record.ratingData,
    availabilityStatus: record.availabilityStatus,
    eyecatchers: record.eyecatcher,
    onlineOnly: record.onlineOnly,
    configurable: record.configurable,
    energyEfficiencyData: eeClass && eeClassColor ? { eeClass, eeClassColor } : undefined,
  };
  // Only a bargain names a store, and its item shows just the town.
  const store = product.bargain && findStore(country, product.bargain.store);
  // The map holds a single variant under the product's own code, the same code that
  // selectedVariantCode points to. The two must stay equal for a reader to find the data.
  return {
    type: "PRODUCTDATA",
    selectedVariantCode: code,
    variantProductWrapperMap: { [code]: { data } },
    baseProduct: store && { data: { hotDealData: { store: store.town } } },
  };
}

/** A product as themes list it, and as it stands beside another. */
export function flatPriceItem(country: CountryCode, product: Product): FlatPriceItem {
  const record = productRecord(country, product);
  // The eyecatchers become one string parted by spaces, as a class attribute expects them.
  return {
    code: record.code,
    name: record.name,
    image: record.mainPicture,
    seoUrl: getSeoUrl(record.desktopUrl),
    cssClasses: record.eyecatcher?.join(" "),
    onlineOnly: record.onlineOnly,
    eeClass: record.eeClass,
    eeClassColor: record.eeClassColor,
    ...flatPrice(record),
  };
}

/**
 * Renames the price fields for tiles: current becomes price, and old becomes oldPrice.
 */
function flatPrice({ price: { current, old, savedPercent, numberOfAsterisks } }: SentProduct): FlatPrice {
  return { price: current, oldPrice: old, savedPercent, numberOfAsterisks };
}
