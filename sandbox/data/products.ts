import { uniqBy } from "es-toolkit";
import type { CountryCode } from "./countries";
import { localPrice } from "./prices";
import { articles } from "./range/articles";
import { displayPieces } from "./range/displayPieces";
import type { Product } from "./range/product";

export type { Product };

/** One value of a product's colour or width, and the article that has it. */
export interface Variant {
  product: Product;
  /** False where the value is made, but not together with the product's value on the other axis. */
  fits: boolean;
}

/** Every article, the bargains too, in the order of their codes. */
export const products: Product[] = [...articles, ...displayPieces];

const byCode = new Map(products.map((product) => [product.code, product]));

export const findProduct = (code: string): Product | undefined => byCode.get(code);

/** The single pieces that stores sell off. They stand in no listing but their own. */
export const bargains = products.filter(({ bargain }) => bargain);

/** The articles of a category and of those below it, or of the whole range; no bargains. */
export const productsIn = (category = ""): Product[] =>
  products.filter((product) => !product.bargain && standsIn(product, category));

/** "C1C2" stands in "C1", but "C10" does not. */
export const standsIn = (product: Product, category: string) =>
  `${product.category}C`.startsWith(`${category}C`);

/** The values that the product's model has on one axis, the product's own among them. */
export function variantsOf(product: Product, axis: "colour" | "width"): Variant[] {
  const colourOf = ({ colour }: Product) => colour;
  const widthOf = ({ size }: Product) => String(size.width);
  const [own, other] = axis === "colour" ? [colourOf, widthOf] : [widthOf, colourOf];
  const family = products.filter(({ model }) => model === product.model);
  return uniqBy(family, own).map((first) => {
    const fitting = family.find((entry) => own(entry) === own(first) && other(entry) === other(product));
    return { product: fitting ?? first, fits: fitting !== undefined };
  });
}

/** One article of each other model of the product's series. */
export const seriesOf = (product: Product): Product[] =>
  otherModels(product, productsIn()).filter(({ series }) => series === product.series);

/** One article of each other model of the product's category. */
export const similarTo = (product: Product): Product[] => otherModels(product, productsIn(product.category));

const otherModels = (product: Product, among: Product[]) =>
  uniqBy(among, ({ model }) => model).filter(({ model }) => model !== product.model);

/** What a product costs in a country's own currency. */
export function pricesOf(country: CountryCode, product: Product) {
  const price = localPrice(country, product.price);
  const oldPrice = product.oldPrice && localPrice(country, product.oldPrice);
  return {
    price,
    oldPrice,
    savedPercent: oldPrice && Math.round((1 - price / oldPrice) * 100),
    assemblyCost: product.assemblyCost && localPrice(country, product.assemblyCost),
  };
}
