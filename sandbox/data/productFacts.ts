/*
 * Turns a product into tables of facts in German and English. factsOf puts three groups together
 * from small helpers that pair a code with a name and a value in both languages. A fact without a
 * value becomes an empty list, which disappears when its group is flattened, so no row stands
 * empty. Care hints hang on the material alone.
 */
import type { Text } from "@sandbox/texts/text";
import type { Product } from "./products";
import { colours, type Material, materials } from "./range/properties";

/** A table of a product's screen and of its data sheet. */
export interface FactGroup {
  /**
   * The same in every language, unlike the name.
   */
  code: string;
  name: Text;
  facts: Fact[];
}

interface Fact {
  code: string;
  name: Text;
  value: Text;
}

/**
 * One text for both languages, so the numbers go in as they are, without the decimal comma that
 * measure writes in German.
 */
export const dimensionsOf = ({ size }: Product) => `${size.width} × ${size.depth} × ${size.height} cm`;

export const careOf = ({ material }: Product): Text => care[material];

/**
 * Package size, energy class and assembly cost are tested before they are worded: a missing one,
 * or a cost of 0, reaches fact as an empty value and leaves no row. Bargains get no row for
 * shipping.
 */
export function factsOf(product: Product): FactGroup[] {
  const { size, packageSize, eeClass, assemblyCost, shipping } = product;
  return [
    group("size", "Maße", "Size", [
      fact("width", "Breite", "Width", measure(size.width, "cm")),
      fact("depth", "Tiefe", "Depth", measure(size.depth, "cm")),
      fact("height", "Höhe", "Height", measure(size.height, "cm")),
      fact("package", "Inhalt eines Pakets", "One package covers", packageSize && measure(packageSize, "m²")),
    ]),
    group("material", "Material und Farbe", "Material and colour", [
      fact("material", "Material", "Material", materials[product.material]),
      fact("colour", "Farbe", "Colour", colours[product.colour].name),
      fact("care", "Pflege", "Care", careOf(product)),
    ]),
    group("general", "Gut zu wissen", "Good to know", [
      fact("brand", "Marke", "Brand", same(product.brand)),
      fact("series", "Serie", "Series", same(product.series)),
      fact("energy", "Energieeffizienzklasse", "Energy class", eeClass && same(`${eeClass} (A–G)`)),
      fact("shipping", "Versand", "Shipping", product.bargain ? undefined : carriers[shipping]),
      fact("assembly", "Aufbau", "Assembly", assemblyCost && assembly),
    ]),
  ];
}

const group = (code: string, de: string, en: string, facts: Fact[][]): FactGroup => ({
  code,
  name: { de, en },
  facts: facts.flat(),
});

/** None where the product has no such value. */
const fact = (code: string, de: string, en: string, value?: Text | 0): Fact[] =>
  value ? [{ code, name: { de, en }, value }] : [];

/**
 * For brands, series and the like, which are not translated.
 */
const same = (text: string): Text => ({ de: text, en: text });

/**
 * 2.5 becomes "2,5 m²" in German and "2.5 m²" in English. Replacing one point is enough, as a
 * number has no more.
 */
const measure = (amount: number, unit: string): Text => ({
  de: `${String(amount).replace(".", ",")} ${unit}`,
  en: `${amount} ${unit}`,
});

/**
 * The keys are the values of a product's shipping, by which factsOf looks them up.
 */
const carriers = {
  parcel: { de: "als Paket", en: "as a parcel" },
  carrier: { de: "mit der Spedition", en: "by carrier" },
};

const assembly = { de: "selbst oder auf Wunsch durch uns", en: "by yourself, or by us if you like" };

const upholstery = {
  de: "Regelmäßig absaugen, Flecken feucht abtupfen",
  en: "Vacuum regularly, dab stains with a damp cloth",
};
const nap = { de: "Mit weicher Bürste in Strichrichtung pflegen", en: "Brush gently along the pile" };
const smooth = { de: "Feucht abwischen und nachtrocknen", en: "Wipe with a damp cloth, then dry" };

/**
 * Being a Record, it stops compiling when a material is added without a hint.
 */
const care: Record<Material, Text> = {
  fabric: upholstery,
  wool: upholstery,
  velvet: nap,
  cord: nap,
  leather: { de: "Zweimal im Jahr mit Lederpflege einreiben", en: "Treat with leather care twice a year" },
  cotton: { de: "Bei 30 °C waschen", en: "Wash at 30 °C" },
  oak: { de: "Trocken abstauben, einmal im Jahr nachölen", en: "Dust with a dry cloth, oil once a year" },
  rattan: { de: "Mit Wasser und milder Seife reinigen", en: "Clean with water and mild soap" },
  wood: smooth,
  metal: smooth,
  ceramic: smooth,
  glass: smooth,
};
