/*
 * Shapes single products for the shop, as opposed to the lists of a search. Product records keep
 * their fields and gain filtered brands, asterisks and a path within the shop; a product answer
 * has its three attached lists turned into tiles. The way back exists as well: a tile becomes a
 * provisional product answer. Results are new objects, so the answers passed in stay as they were.
 */
import type { Config } from "@core/configuration/configuration";
import type { FlatPriceItem, ProductAnswer } from "@core/product/received";
import type { ListingProduct, ProductData, ProductRecord } from "@core/product/types";
import { getSeoUrl } from "@core/urls/address";
import { convertPriceAndEyecatcher, generateAsterisks } from "./convertProducts";

/** For the product of every answer: its own, the cart's, the wish list's and the reservation's. */
export function convertProduct(config: Config, product: ProductRecord): ProductRecord {
  const { brands, price, desktopUrl } = product;
  const needsPicture = !config.supports("showBrandsWithoutPicture");
  const mobileUrl = getSeoUrl(desktopUrl);
  // The record is spread first so that the fields below replace its own. Without a price or a
  // usable address nothing is added, and whatever the record holds there remains.
  return {
    ...product,
    brands: (brands ?? []).filter(
      ({ disabled, name, picture }) =>
        !disabled && name && (!needsPicture || Object.keys(picture ?? {}).length > 0),
    ),
    ...(price && { price: { ...price, asterisks: generateAsterisks(price.numberOfAsterisks) } }),
    ...(mobileUrl && { mobileUrl }),
  };
}

export function convertAppendedProducts(answer: ProductAnswer): ProductData {
  // A list that the answer lacks stays undefined, whereas an empty one stays an empty array.
  const toTiles = (items?: FlatPriceItem[]) => items && convertPriceAndEyecatcher(items);
  return {
    ...answer,
    recommendedProducts: toTiles(answer.recommendedProducts),
    relatedProducts: toTiles(answer.relatedProducts),
    serienProducts: toTiles(answer.serienProducts),
  };
}

/** What a tile knows of its product, to be shown while the rest is on its way. */
export function getProductDetailsFromListingProduct(tile?: ListingProduct | null): ProductData | null {
  if (!tile) return null;
  // Tiles made from variants hold the availability in lower case while product answers use
  // capitals, so "onlineavailable" has to become "ONLINEAVAILABLE" again.
  const { code, name, image, eyecatcher, availability, price, ratingData, desktopUrl, onlineOnly } = tile;
  return {
    product: {
      code,
      name,
      medias: image ? [image] : [],
      eyecatcher,
      availabilityStatus: availability?.toUpperCase(),
      price,
      ratingData,
      showValidUntil: false,
    },
    isListingData: true,
    desktopUrl,
    onlineOnly,
  };
}
