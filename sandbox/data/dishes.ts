/*
 * A fixed list of four dishes with a code, a price in euros and texts in German and English.
 */
import type { Text } from "@sandbox/texts/text";

/** What the restaurants serve. */
export interface Dish {
  code: string;
  name: Text;
  description: Text;
  /** In euros. */
  price: number;
}

/**
 * Codes are unique, so one is enough to find a dish. The children's half price stands only in the
 * description of the pancakes; their `price` of 5.9 is for the full portion.
 */
export const dishes: Dish[] = [
  {
    code: "schnitzel",
    name: { de: "Schnitzel mit Petersilkartoffeln", en: "Schnitzel with parsley potatoes" },
    description: { de: "Frisch aus der Pfanne, mit Zitrone.", en: "Fresh from the pan, with lemon." },
    price: 9.9,
  },
  {
    code: "soup",
    name: { de: "Kürbissuppe", en: "Pumpkin soup" },
    description: { de: "Mit Sahne und gerösteten Kernen.", en: "With cream and roasted seeds." },
    price: 4.5,
  },
  {
    code: "salad",
    name: { de: "Großer Gartensalat", en: "Large garden salad" },
    description: { de: "Mit Tomaten und Schafskäse.", en: "With tomatoes and sheep's cheese." },
    price: 7.9,
  },
  {
    code: "pancakes",
    name: { de: "Pfannkuchen mit Beeren", en: "Pancakes with berries" },
    description: {
      de: "Für Kinder die halbe Portion zum halben Preis.",
      en: "Half the size and price for children.",
    },
    price: 5.9,
  },
];
