/*
 * Writes sample ratings that agree with the count and average in a product's record. `dealStars`
 * first settles the stars of each rating; `sampleRatings` then turns each into a text whose mood
 * follows its stars and whose subject follows the kind of furniture, found by `sortOf`. Both the
 * dealing and the total rely on `starsOfSamples`, so the rounding is the same in each.
 */
import type { Rating } from "@core/product/ratings";
import { headlines, opinions, remarks, type Sort } from "@sandbox/texts/opinions";
import { textFor } from "@sandbox/texts/text";
import { range, sortBy } from "es-toolkit";
import { type CountryCode, languageOf } from "./countries";
import type { Product } from "./products";
import { findModel } from "./range/allModels";
import { type Choices, chance, pick } from "./range/chance";
import type { Kind } from "./range/kinds";

const DAY = 24 * 60 * 60 * 1000;

/** What all sample ratings of a product add up to. */
export const starsOfSamples = ({ rating }: Product) =>
  rating ? Math.round(rating.average * rating.count) : 0;

/** As many as the product's record counts, with the average that it names; the newest first. */
export function sampleRatings(country: CountryCode, product: Product): Rating[] {
  const { model, age } = product;
  const sort = sortOf(product);
  // Any language but German gets the English names.
  const names = aliases[languageOf(country) === "de" ? "de" : "en"];
  // Counts the ratings of each mood apart, so that each mood walks through its lists one entry at
  // a time. From offset 2 in a list of five, the turns take entries 2, 3, 4, 0 and 1.
  const written = { good: 0, mixed: 0, bad: 0 };

  return dealStars(product).map((stars, place, { length }) => {
    const mood = stars > 3 ? "good" : stars === 3 ? "mixed" : "bad";
    const turn = written[mood]++;
    // In turn, so that neighbours never say the same.
    const next = <Entry>(list: Choices<Entry>) =>
      list[(turn + Math.floor(chance(model, mood, list.length) * list.length)) % list.length] ?? list[0];
    const { praise, blame } = opinions[sort];
    // Three stars bring both praise and blame, in that order; other ratings get one of them.
    const sentences = [mood !== "bad" && next(praise), mood !== "good" && next(blame)].flatMap((sentence) =>
      sentence ? [textFor(country, sentence)] : [],
    );
    const remark = chance(model, place, "remark") < 0.6 ? `\n${textFor(country, next(remarks[mood]))}` : "";
    // Each rating has an equal slice of the product's age, which keeps the newest first. With ten
    // ratings, age 201 and a draw of 0.5, the first is 11 days old and the last 191.
    const daysAgo = 1 + ((place + chance(model, place, "day")) / length) * (age - 1);
    return {
      id: `${model}-${place + 1}`,
      ratingValue: stars,
      headline: textFor(country, next(headlines[mood])),
      message: sentences.join(" ") + remark,
      alias: `${pick(names, model, place, "name")} ${pick(initials, model, place, "initial")}.`,
      createdTS: new Date(Date.now() - daysAgo * DAY).toISOString(),
      userType: place % 9 === 1 ? "SUBSIDIARY" : "CUSTOMER",
    };
  });
}

/** Everybody begins with five stars. Some take one away and a few several, until the sum is right. */
function dealStars(product: Product): number[] {
  const { model, rating: { count } = { count: 0 } } = product;
  // Four deductions per rating leave it at least one star. Its draw is the same at every step: 0.1
  // gives 0.1, 0.6, 1.2 and 2, while 0.9 starts at 0.9, so the first loses two stars before the
  // second loses any.
  const deductions = range(count).flatMap((place) =>
    range(4).map((step) => ({ place, reluctance: chance(model, place, "mood") * 2 ** step + step * 0.4 })),
  );
  // An average of 4.5 from 12 ratings makes 54 stars, so the 6 least reluctant of the 48
  // deductions are made.
  const made = sortBy(deductions, ["reluctance"]).slice(0, count * 5 - starsOfSamples(product));
  return range(count).map((place) => 5 - made.filter((deduction) => deduction.place === place).length);
}

// biome-ignore format: a sort on a line
const kindsOf: [Sort, Kind[]][] = [
  ["seats", ["sofa", "sofaBed", "armchair", "pouf", "chair", "barStool", "bench", "officeChair"]],
  ["cabinets", ["cabinet", "wardrobe", "shelf", "toyShelf", "shoeCabinet", "wallUnit", "washstand", "kitchen"]],
  ["tables", ["table", "desk"]],
  ["beds", ["bed", "mattress"]],
  ["appliances", ["fridge", "oven", "dishwasher"]],
  ["lights", ["pendant", "floorLamp", "tableLamp"]],
  ["textiles", ["rug", "cushion", "throw", "bedLinen", "towels"]],
];

function sortOf({ model }: Product): Sort {
  const kind = findModel(model)?.kind;
  // An unknown model, or a kind in no list such as "coatRack", gets the general opinions.
  return kindsOf.find(([, kinds]) => kinds.some((other) => other === kind))?.[0] ?? "others";
}

// biome-ignore format: a language on two lines
const aliases: Record<"de" | "en", Choices<string>> = {
  de: ["Sabine", "Jonas", "Katrin", "Mehmet", "Lena", "Wolfgang", "Ayla", "Stefan", "Birgit", "Lukas", "Petra",
    "Milan", "Johanna", "Florian", "Renate", "Tobias", "Nina", "Gerhard", "Clara", "Matthias"],
  en: ["Sarah", "Jonas", "Kate", "Omar", "Lena", "William", "Ayla", "Stephen", "Bridget", "Luke", "Petra",
    "Milan", "Joanna", "Oscar", "Ruth", "Toby", "Nina", "George", "Clara", "Matt"],
};

const initials: Choices<string> = ["B", "D", "F", "G", "H", "K", "L", "M", "N", "P", "R", "S", "T", "W"];
