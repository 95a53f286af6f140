/*
 * Holds the values set by hand for single models and articles, as partial products that name just
 * the fields that differ. Model entries go by the six-digit code, article entries by that code and
 * two more digits: 21010204 belongs to 210102. A field given as `undefined` is not the same as one
 * left out, since spreading it over another object wipes the value there. The code lists at the
 * end cover combinations that are not made and the first bargains.
 */
import type { Product } from "./product";

/**
 * Wraps the pair in a `rating` field, so that the result can be a whole entry or be spread beside
 * other fields. The count is also the number of sample ratings that get written, and the average
 * must lie between 1 and 5, because `dealStars` can take at most four stars from each: `rated(4.5,
 * 2)` makes nine stars, a five and a four.
 */
const rated = (average: number, count: number) => ({ rating: { average, count } });

/**
 * Sets both prices and the label together; `reduced(299, 399)` gives the label "sale". The label
 * comes as a list of one, which replaces another `eyecatcher` when spread over it and doesn't add
 * to it. The old price is typed in by hand: the 399 of article 22010201 repeats the price in the
 * row of model 220102, and nothing here keeps the two equal.
 */
const reduced = (
  price: number,
  oldPrice: number,
  label: "sale" | "special_offer" | "liveshopping" = "sale",
) => ({
  price,
  oldPrice,
  eyecatcher: [label],
});

/** What sets a model apart, by its code. Chance deals no offer and no shortage to these. */
export const specialModels: Record<string, Partial<Product>> = {
  210101: { ...rated(4.6, 128), configurable: true, video: "room" },
  210102: { ...rated(4.2, 17), eyecatcher: ["new"], age: 12 },
  210103: rated(3.9, 64),
  210104: { ...rated(4.4, 203), video: "room" },
  210114: { deliveryDays: 50 },
  210201: rated(4.8, 41),
  210202: { rating: undefined, onlineOnly: true },
  210301: rated(4.1, 33),
  210302: { ...rated(4, 9), onlineOnly: true },
  210401: rated(4.5, 58),
  210501: { ...rated(3.7, 86), eyecatcher: ["bestprice"] },
  210601: { rating: undefined, eeClass: "E", availabilityStatus: "ONLYINSTORE" },
  220101: { ...rated(4.7, 74), configurable: true, brandVideoShown: true },
  220102: rated(3.8, 22),
  220201: rated(4.3, 156),
  220202: { rating: undefined },
  220204: rated(4.5, 2),
  220301: { ...rated(4.5, 12), eyecatcher: ["new"], age: 20 },
  220304: { eyecatcher: ["campaign"] },
  230101: rated(4.5, 211),
  230102: rated(4.1, 38),
  230103: rated(4.9, 27),
  230201: { ...rated(4.2, 319), onlineOnly: true },
  230301: { ...rated(3.6, 92), configurable: true },
  230401: { rating: undefined },
  240101: { configurable: true },
  240102: { availabilityStatus: "ONLYINSTORE" },
  240201: { ...rated(4.4, 48), eeClass: "C" },
  240202: { ...rated(3.5, 15), eeClass: "D" },
  240205: { eeClass: "A" },
  250201: { rating: undefined, eyecatcher: ["new"], age: 5 },
  260101: rated(4.6, 67),
  260201: rated(4, 110),
  270101: rated(4.1, 29),
  270301: { rating: undefined, ratingsDisabled: true, availabilityStatus: "ONLYINSTORE" },
  280101: { ...rated(4.3, 19), eeClass: "F" },
  280201: { ...rated(4.7, 52), eeClass: "E" },
  290101: rated(4.4, 36),
  290102: { ...rated(3.9, 11), packageSize: 2.5 },
  290201: { rating: undefined },
  300101: { ...rated(4.8, 24), eyecatcher: ["new"], age: 30 },
  310101: rated(4, 8),
};

/** What sets one article apart from the others of its model. */
export const specialArticles: Record<string, Partial<Product>> = {
  21010101: { ...reduced(899, 1199), sales: 1000 },
  21010204: { availabilityStatus: "NOTAVAILABLE" },
  21010301: { ...reduced(1499, 1999, "special_offer"), asterisks: 1 },
  21020101: reduced(429, 549),
  21030201: reduced(59.9, 79.9, "liveshopping"),
  21060101: reduced(849, 999),
  22010201: reduced(299, 399, "special_offer"),
  22020102: reduced(99, 119),
  23010101: { ...reduced(1299, 1799), asterisks: 2 },
  23020101: reduced(249, 349, "special_offer"),
  24020101: reduced(699, 849),
  26010101: reduced(499, 599),
  27010101: reduced(799, 1299),
  28020101: reduced(149, 199, "special_offer"),
  29010201: reduced(24.9, 29.9),
};

/** Colours that are not made in every width. */
export const neverMade = ["21010106", "21010608"];

/** The first bargains, by the article that they are a piece of. Chance picks the others. */
export const specialBargains: [article: string, price: number, bargain: Product["bargain"]][] = [
  ["21020102", 249, { store: "S1" }],
  ["22010101", 590, { store: "S2" }],
  ["28020102", 79, { store: "S1", isSold: true }],
];
