/*
 * Decides which documents a product has and builds what they say. The facts and care sheets are
 * made anew for each product, from its teaser and from `careOf`, while the assembly sheet is one
 * constant that all products share. The code of a sheet is also its file name in `dataSheetPath`,
 * which does not check that the product really has that sheet.
 */
import type { Text } from "@sandbox/texts/text";
import { careOf } from "./productFacts";
import type { Product } from "./products";

/** A document about a product. */
export interface DataSheet {
  code: "facts" | "assembly" | "care";
  name: Text;
  /** What it says before the product's facts. */
  paragraphs: Text[];
}

/** Small goods come without papers. */
export function dataSheetsOf(product: Product): DataSheet[] {
  const { shipping, eeClass, packageSize, configurable, assemblyCost } = product;
  // One of the three properties is enough for papers, so a parcel with an `eeClass` still gets its
  // facts. `assemblyCost` is not asked here, and goods with any other way of shipping go on
  // regardless.
  if (shipping === "parcel" && !eeClass && !packageSize && !configurable) return [];
  const facts: DataSheet = {
    code: "facts",
    name: { de: "Produktdatenblatt", en: "Product data sheet" },
    paragraphs: [product.teaser],
  };
  const care: DataSheet = {
    code: "care",
    name: { de: "Pflegehinweise", en: "Care instructions" },
    paragraphs: [careOf(product), sparingUse],
  };
  // The order is facts, assembly, care. A product with an `assemblyCost` and no `eeClass` gets all
  // three; with an `eeClass` and no `assemblyCost` it gets the facts alone. A cost of 0 counts as
  // none.
  return [facts, ...(assemblyCost ? [assembly] : []), ...(eeClass ? [] : [care])];
}

/** On the shop's own server. */
export const dataSheetPath = (product: Product, code: DataSheet["code"]) =>
  `/medias/datasheets/${product.code}/${code}.pdf`;

const sparingUse = {
  de: "Vor praller Sonne und Heizungsluft schützen, keine scheuernden Mittel verwenden",
  en: "Keep away from bright sun and radiators, and use nothing that scours",
};

/**
 * The same object goes into the result for each product with assembly, so a caller that changed it
 * would change it for all of them.
 */
const assembly: DataSheet = {
  code: "assembly",
  name: { de: "Montageanleitung", en: "Assembly instructions" },
  paragraphs: [
    {
      de: "1. Packen Sie alle Teile auf einer Decke aus und zählen Sie die Beschläge.",
      en: "1. Unpack all parts on a blanket and count the fittings.",
    },
    {
      de: "2. Verbinden Sie die Teile zu zweit in der Reihenfolge ihrer Nummern, zunächst nur locker.",
      en: "2. With a second person, join the parts in the order of their numbers, loosely at first.",
    },
    {
      de: "3. Richten Sie das Möbel aus und ziehen Sie alle Schrauben fest, nach zwei Wochen noch einmal.",
      en: "3. Level the piece and tighten all screws, and once more after two weeks.",
    },
  ],
};
