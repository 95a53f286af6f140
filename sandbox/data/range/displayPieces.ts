/*
 * Merges two sources of single pieces, the named bargains and a chance-ordered choice of other
 * articles, into one capped list of products. Both are first brought to the same article, price
 * and bargain shape, so one final step can turn them into products. Named pieces come first, so
 * the cap cuts the chosen ones before them.
 */
import { sortBy, uniqBy } from "es-toolkit";
import { articles, labelPrice } from "./articles";
import { chance, pick } from "./chance";
import type { Product } from "./product";
import { specialBargains } from "./specials";

/** More than a page of a listing holds. */
const COUNT = 48;

/**
 * A code that no article bears yields an empty list and drops out silently.
 */
const named = specialBargains.flatMap(([code, price, bargain]) =>
  articles.filter((article) => article.code === code).map((article) => ({ article, price, bargain })),
);

const worthShowing = articles.filter(
  ({ price, onlineOnly, model }) =>
    price > 100 && !onlineOnly && !named.some(({ article }) => article.model === model),
);

/**
 * Sorting has to come before uniqBy, which keeps the first article of each model in chance order.
 * Stores run S1 to S4 in turn, and indexes 14, 29 and so on are sold.
 */
const picked = uniqBy(
  sortBy(worthShowing, [({ code }) => chance(code, "bargain")]),
  ({ model }) => model,
).map((article, index) => ({
  article,
  price: labelPrice((article.oldPrice ?? article.price) * pick([0.4, 0.5, 0.6], article.code)),
  bargain: { store: `S${(index % 4) + 1}`, isSold: index % 15 === 14 },
}));

/** The single pieces that stores sell off. They have no variants and are bought in their store. */
export const displayPieces: Product[] = [...named, ...picked]
  .slice(0, COUNT)
  .map(({ article, price, bargain }, index) => {
    // Codes follow the position, from 90010101 up to 90010148, so reordering the pieces gives them
    // other codes.
    const code = String(90010101 + index);
    return {
      ...article,
      ...{ code, model: code, price, bargain },
      name: { de: `Ausstellungsstück: ${article.name.de}`, en: `Display piece: ${article.name.en}` },
      oldPrice: article.oldPrice ?? article.price,
      age: index + 1,
      ...{ rating: undefined, eyecatcher: undefined, asterisks: undefined, availabilityStatus: undefined },
      ...{ configurable: undefined, brandVideoShown: undefined },
    };
  });
