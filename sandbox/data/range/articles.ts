/*
 * Generates the articles of the range by multiplying each model with its widths and colours.
 * Ratings, ages, offers and shortages are drawn from chance, seeded with the code of the model or
 * article, so they look accidental but are the same on every run. What is seeded with the model's
 * code is shared by all its articles. Hand-written specials are laid over the drawn values last.
 */
import type { Text } from "@sandbox/texts/text";
import { round } from "es-toolkit";
import { allModels } from "./allModels";
import { chance, pick } from "./chance";
import { kinds } from "./kinds";
import type { Model } from "./model";
import { pictureOf, picturesOf, sizeOf } from "./pictureNames";
import type { Product } from "./product";
import { type Colour, colours, materials } from "./properties";
import { neverMade, specialArticles, specialModels } from "./specials";

const withEnergyLabel: Model["kind"][] = [
  "fridge",
  "oven",
  "dishwasher",
  "pendant",
  "floorLamp",
  "tableLamp",
];
/**
 * These go as a parcel however large they measure, and so never get an assembly cost from the rule
 * for bulky goods.
 */
const folded: Model["kind"][] = ["throw", "bedLinen", "towels", "floorLamp", "pendant", "plant"];

/** Every model in each of its widths and colours. New widths and colours go last, so that codes stay. */
export const articles: Product[] = allModels
  .flatMap((model) =>
    model.widths
      .flatMap((width) => model.colours.map((colour) => ({ width, colour })))
      .map(({ width, colour }, index) =>
        article(model, model.code + String(index + 1).padStart(2, "0"), colour, width),
      ),
  )
  .filter(({ code }) => !neverMade.includes(code))
  .toSorted((one, other) => one.code.localeCompare(other.code));

/** The nearest price that a shop would write on a label. */
export function labelPrice(euros: number): number {
  // Below 95 it is a whole euro less ten cents, so 42.3 becomes 41.9; from there on a full ten
  // less one, so 243 becomes 239.
  return euros < 95 ? (Math.round(euros) * 10 - 1) / 10 : Math.round(euros / 10) * 10 - 1;
}

function article(model: Model, code: string, colour: Colour, width: number): Product {
  const { series, name, category, brand, material, kind, widths } = model;
  const size = sizeOf(model, width);
  // The model's price belongs to its first width. Others grow a little slower than their width:
  // from 899 at 214 cm, 244 cm comes to about 1012 and is labelled 1009.
  const price = width === widths[0] ? model.price : labelPrice(model.price * (width / widths[0]) ** 0.9);
  const isBulky = !folded.includes(kind) && size.width + size.depth + size.height > 200;
  // A special model skips the accidents altogether, for all its articles.
  const special = specialModels[model.code];
  // Later spreads win: an accident's reduced price replaces the one above, and an article's own
  // specials replace everything. The assembly cost still goes by the price before reduction. Sales
  // are divided by the article's number within its model, read from the seventh character on
  // ("21010105" gives 5), so model codes need six characters.
  const product: Product = {
    ...{ code, model: model.code, series, name, category, brand, colour, material, size, price },
    teaser: kinds[kind].teaser,
    description: describe(model, colour),
    picture: pictureOf(model, colour, width),
    pictures: picturesOf(model, colour, width),
    rating: ratingOf(model),
    // A model's first article sells best, so that a listing shows every model before it shows twins.
    sales: Math.round((chance(code, "sales") * 300 + 600) / Number(code.slice(6))),
    age: Math.round(60 + chance(model.code, "age") * 900),
    shipping: isBulky ? "carrier" : "parcel",
    deliveryDays: isBulky ? pick([5, 10, 15, 30], model.code) : pick([2, 3, 4], model.code),
    ...(isBulky && kinds[kind].isFlatPacked && { assemblyCost: price < 500 ? 39 : price < 1500 ? 69 : 129 }),
    ...(withEnergyLabel.includes(kind) && { eeClass: pick(["B", "C", "D", "E"], model.code) }),
    ...(special ?? accidents(model, code, price)),
    ...specialArticles[code],
  };
  // Added after all the spreads, so that the label matches an energy class set by the specials.
  return { ...product, eeLabel: product.eeClass && `energy-${product.eeClass}-400x800` };
}

function ratingOf({ code }: Model): Product["rating"] {
  if (chance(code, "unrated") < 0.15) return undefined;
  // Cubing keeps most counts low: a draw of 0.5 gives 27, while the range goes from 4 to 184.
  const count = Math.ceil(4 + chance(code, "ratings") ** 3 * 180);
  // Whole stars can't give every average.
  const stars = Math.round((count * Math.round(50 - chance(code, "stars") ** 2 * 24)) / 10);
  // The average is worked out again from whole stars: 4 ratings aiming at 4.4 need 17.6 stars, get
  // 18, and show 4.5.
  return { average: round(stars / count, 1), count };
}

/** Offers, novelties and shortages, strewn over the range as in a real week. */
function accidents(model: Model, code: string, price: number): Partial<Product> {
  // Drawn for the model, so its articles are new together. The low age replaces the one drawn in
  // article.
  if (chance(model.code, "new") < 0.1) return { eyecatcher: ["new"], age: pick([7, 14, 28], model.code) };
  // One draw is cut into bands, so an article gets one accident at most: 12 % sale, 6 % special
  // offer, 3 % only in stores, 1 % sold out, 6 % only online, and nothing for the rest.
  const luck = chance(code, "luck");
  if (luck < 0.18) {
    // At 0.8, a price of 899 falls to 719.2 and is labelled 719; the 899 stays on as the old
    // price.
    const reduced = labelPrice(price * pick([0.7, 0.75, 0.8], code));
    return { price: reduced, oldPrice: price, eyecatcher: [luck < 0.12 ? "sale" : "special_offer"] };
  }
  if (luck < 0.21) return { availabilityStatus: "ONLYINSTORE" };
  if (luck < 0.22) return { availabilityStatus: "NOTAVAILABLE" };
  return luck < 0.28 ? { onlineOnly: true } : {};
}

/**
 * Returns HTML in both languages. The line on assembly depends on the kind alone, not on size or
 * price.
 */
function describe({ name, brand, kind, material }: Model, colour: Colour): Text {
  const { isFlatPacked } = kinds[kind];
  const list = (points: string[]) => `<ul>${points.map((point) => `<li>${point}</li>`).join("")}</ul>`;
  return {
    de: `<p><b>${name.de}</b> von ${brand} ist für jeden Tag gemacht und bleibt bei guter Pflege viele Jahre schön.</p>${list(
      [
        `Material: ${materials[material].de}`,
        `Farbe: ${colours[colour].name.de}`,
        isFlatPacked ? "Kommt zerlegt, mit Anleitung" : "Kein Aufbau nötig",
      ],
    )}<p>Passt es doch nicht? Sie haben <a href="/c/retoure">30 Tage Rückgaberecht</a>.</p>`,
    en: `<p><b>${name.en}</b> by ${brand} is made for every day, and with good care stays fine for years.</p>${list(
      [
        `Material: ${materials[material].en}`,
        `Colour: ${colours[colour].name.en}`,
        isFlatPacked ? "Comes flat-packed, with instructions" : "No assembly needed",
      ],
    )}<p>Not right after all? You have <a href="/c/retoure">30 days to return it</a>.</p>`,
  };
}
