/*
 * Holds a table of room themes and turns one of them into the articles to show for it. The table
 * is plain data; productsOfTheme reads only a theme's categories and colours and looks the
 * products up afresh on each call. It narrows the products by colour and availability, ranks them
 * once by sales, then goes through the categories in their listed order. The result therefore
 * follows that order, not the sales figures.
 */
import type { Text } from "@sandbox/texts/text";
import { sortBy, uniqBy } from "es-toolkit";
import { type Product, productsIn, standsIn } from "./products";

export interface SampleTheme {
  code: string;
  name: Text;
  teaser: Text;
  /** File name of a room, without its size. */
  room: string;
  /** It shows the best seller of each of these categories, among the articles of its colours. */
  categories: string[];
  /**
   * The type comes from Product, so an unknown colour fails to compile. Category codes are plain
   * strings: one that no product stands in just adds nothing.
   */
  colours: Product["colour"][];
}

export const themes: SampleTheme[] = [
  {
    code: "wohnzimmer",
    name: { de: "Ein Wohnzimmer zum Bleiben", en: "A living room to stay in" },
    teaser: {
      de: "Ein tiefes Sofa, warmes Licht und Platz für alle, die vorbeikommen.",
      en: "A deep sofa, warm light and room for everybody who drops in.",
    },
    room: "room_lampe-senf_210101-petrol_pflanze",
    categories: ["C1C1C2", "C1C2", "C1C3", "C8C2", "C9C1", "C1C4", "C9C2", "C1C5", "C7C3"],
    colours: ["petrol", "yellow", "natural", "green"],
  },
  {
    code: "natuerlich",
    name: { de: "Natürlich wohnen", en: "Naturally at home" },
    teaser: {
      de: "Eiche, Leinen, warme Töne: Räume, die zur Ruhe kommen lassen.",
      en: "Oak, linen and warm tones: rooms that let you breathe.",
    },
    room: "room_regal-natur_210107-white_pflanze-natur",
    categories: ["C1C1C2", "C1C5", "C2C1", "C2C2", "C2C3", "C1C3", "C9C1", "C3C1C3"],
    colours: ["natural", "beige", "white"],
  },
  {
    code: "farbe",
    name: { de: "Mut zur Farbe", en: "Be bold with colour" },
    teaser: {
      de: "Ein senfgelber Sessel genügt, und der Raum lebt.",
      en: "One mustard armchair, and the room comes alive.",
    },
    room: "room_280201-petrol_sessel-senf_220303-red",
    categories: ["C1C2", "C2C3", "C8C1", "C8C3", "C1C1", "C9C1", "C9C2", "C4C2C1"],
    colours: ["yellow", "red", "petrol"],
  },
  {
    code: "schlafzimmer",
    name: { de: "Gut geschlafen", en: "A good night's sleep" },
    teaser: {
      de: "Sanfte Farben und alles, was den Abend leise macht.",
      en: "Soft colours, and everything that makes an evening quiet.",
    },
    room: "room_kommode-natur_bett-blau_lampe-senf",
    categories: ["C3C1", "C3C2", "C3C4", "C3C3", "C9C3", "C8C3"],
    colours: ["blue", "white", "natural", "rose"],
  },
];

export function productsOfTheme({ categories, colours }: SampleTheme): Product[] {
  // sortBy sorts upwards, so the negated sales put the best seller first: 40 and 5 become -40 and
  // -5. The find below relies on this order.
  const fitting = sortBy(
    productsIn().filter(({ colour, availabilityStatus }) => colours.includes(colour) && !availabilityStatus),
    [({ sales }) => -sales],
  );
  // A category without a fitting product gives an empty array, which flatMap drops, so the result
  // can be shorter than the list of categories.
  const chosen = categories.flatMap((code) => fitting.find((product) => standsIn(product, code)) ?? []);
  // One product can lead in several categories; it keeps its first place and isn't replaced by a
  // runner-up.
  return uniqBy(chosen, ({ code }) => code);
}
