import type { CountryCode } from "@sandbox/data/countries";
import { type Product, productsIn } from "@sandbox/data/products";
import { colours, materials } from "@sandbox/data/range/properties";
import { textFor } from "@sandbox/texts/text";
import { memoize, minBy, uniq } from "es-toolkit";
import { slug } from "../navigation";
import { categoriesAbove } from "../productRecord";

export interface Found {
  /** The best first. */
  products: Product[];
  /** What was searched instead, where the term itself finds nothing. */
  correction?: string;
}

/** Everyday words for what the range calls otherwise. */
const synonyms = new Map([
  ["lampe", "leuchte"],
  ["lampen", "leuchten"],
  ["couch", "sofa"],
]);

/** The products that every word of a term fits; a mistyped word counts as the nearest that the range knows. */
export function findProducts(country: CountryCode, term: string, among = productsIn()): Found {
  const products = matching(country, term, among);
  if (products.length > 0) return { products };
  const correction = wordsOf(term)
    .map((word) => nearestWord(country, word) ?? word)
    .join(" ");
  const corrected = matching(country, correction, among);
  return corrected.length > 0 ? { products: corrected, correction } : { products: [] };
}

/** The words by which a country's products are found, in lower case. */
export const vocabularyOf = memoize((country: CountryCode): string[] =>
  uniq(productsIn().flatMap((product) => wordsOf(textsOf(country, product).join(" ")))),
);

const wordsOf = (text: string) => text.toLowerCase().match(/[\p{L}\d]+/gu) ?? [];

function matching(country: CountryCode, term: string, among: Product[]): Product[] {
  const words = wordsOf(term).map((word) => plain(synonyms.get(word) ?? word));
  if (words.length === 0) return term.trim() ? [] : among;
  const fits = (text: string) => words.every((word) => text.includes(word));
  const isNamed = (product: Product) => Number(fits(plain(textFor(country, product.name))));
  return among
    .filter((product) => fits(indexOf(country)(product)))
    .sort((one, other) => isNamed(other) - isNamed(one));
}

/** Umlauts written out. A word in letters that no product uses must not shrink to nothing. */
const plain = (text: string) => slug(text).replace(/^-$/, text);

const indexOf = memoize((country: CountryCode) =>
  memoize((product: Product) => plain([product.code, ...textsOf(country, product)].join(" "))),
);

function textsOf(country: CountryCode, product: Product): string[] {
  const categories = categoriesAbove(product).map(({ name }) => name);
  const texts = [product.name, colours[product.colour].name, materials[product.material], ...categories];
  return [product.brand, ...texts.map((text) => textFor(country, text))];
}

function nearestWord(country: CountryCode, word: string): string | undefined {
  if (word.length < 4 || word.length > 30) return undefined;
  const nearest = minBy(vocabularyOf(country), (known) => slipsBetween(word, known));
  return nearest && slipsBetween(word, nearest) <= (word.length > 6 ? 2 : 1) ? nearest : undefined;
}

/** How many letters must be added, dropped or changed. */
function slipsBetween(one: string, other: string): number {
  let above = Array.from({ length: other.length + 1 }, (_, index) => index);
  for (const [row, letter] of [...one].entries()) {
    const line = [row + 1];
    for (const [column, otherLetter] of [...other].entries()) {
      const changed = (above[column] ?? 0) + Number(letter !== otherLetter);
      line.push(Math.min(changed, (above[column + 1] ?? 0) + 1, (line[column] ?? 0) + 1));
    }
    above = line;
  }
  return above.at(-1) ?? 0;
}
