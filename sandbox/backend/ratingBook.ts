import type { RatingData } from "@core/product/types";
import type { Customer } from "@sandbox/data/customers";
import type { Product } from "@sandbox/data/products";
import { starsOfSamples } from "@sandbox/data/ratings";
import { round, sumBy } from "es-toolkit";
import type { Call } from "./endpoints";
import { shopMemory } from "./memory";
import { productRecord } from "./productRecord";
import type { Shop, Visitor } from "./shop";

/** A rating that was sent to the sandbox. It holds for all articles of a model. */
export interface WrittenRating {
  id: string;
  model: string;
  stars: number;
  headline: string;
  message: string;
  writtenAt: Date;
  author: Customer | Guest;
}

export interface Guest {
  alias: string;
  email: string;
  visitor: Visitor;
}

/** The newest first. */
export const ratingBook = shopMemory((): WrittenRating[] => []);

export const writtenAbout = (shop: Shop, { model }: Product) =>
  ratingBook(shop).filter((rating) => rating.model === model);

/** Of the customer who is logged in, else of the guest on this device. */
export function ownRating({ shop, customer, visitor }: Call, product: Product): WrittenRating | undefined {
  return writtenAbout(shop, product).find(({ author }) =>
    customer ? author === customer : "visitor" in author && author.visitor === visitor,
  );
}

/** The product with an average and a count that include what was sent. */
export function asRated(shop: Shop, product: Product): Product {
  const written = writtenAbout(shop, product);
  if (written.length === 0) return product;
  const count = (product.rating?.count ?? 0) + written.length;
  const stars = starsOfSamples(product) + sumBy(written, (rating) => rating.stars);
  return { ...product, rating: { average: round(stars / count, 1), count } };
}

/** As the one who asks sees it. */
export const ratingDataFor = (call: Call, product: Product): RatingData => ({
  ...productRecord(call.country, asRated(call.shop, product)).ratingData,
  isRated: ownRating(call, product) !== undefined,
});
