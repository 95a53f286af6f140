/*
 * Offers keywords, categories and products for a term being typed, and fixed product lists for a
 * search that found nothing. Everything typed goes through findProducts, whose correction, if
 * there is one, replaces the term for the keywords and categories as well. The fixed lists come
 * from campaign data and are built from the same product records.
 */
import type { PlainProductEntry } from "@core/product/received";
import type { EmptySearchCarousels, SuggestEntry } from "@core/search/types";
import { campaigns, recommendations } from "@sandbox/data/campaigns";
import type { CountryCode } from "@sandbox/data/countries";
import { localPrice, priceLabel } from "@sandbox/data/prices";
import { findProduct, type Product, productsIn } from "@sandbox/data/products";
import { textFor } from "@sandbox/texts/text";
import { sortBy, uniq, uniqBy } from "es-toolkit";
import type { Call, Family } from "../endpoints";
import { categoriesAbove, productRecord } from "../productRecord";
import { findProducts, vocabularyOf } from "./findProducts";

const DESKTOP_SHOP = "https://www.dornvale.example";
const LONGEST_LIST = 6;

/** What the search offers while the customer types, and where it finds nothing. */
export const suggestions: Family = ({ v1, v2 }) => {
  v1.get<SuggestEntry[]>("/fhsuggest", (call) => {
    // Lower case is needed because the vocabulary and the category labels are compared in lower
    // case.
    const typed = call.query.term?.trim().toLowerCase();
    if (!typed) return [];
    const { products, correction: term = typed } = findProducts(call.country, typed);
    // The order is fixed and each kind is cut to six on its own, so many keywords cannot crowd out
    // the products. Of each model only the first product found remains.
    return [
      keywordsFor(call.country, term),
      categoriesFor(call.country, term, products),
      uniqBy(products, ({ model }) => model).map((product) => productEntry(call, product)),
    ].flatMap((list) => list.slice(0, LONGEST_LIST));
  });

  v2.get<EmptySearchCarousels>("/campaign/emptySearchResult", ({ country }) => ({
    topsellerProducts: plainEntries(country, campaigns.weekly),
    recommendedProducts: plainEntries(country, recommendations.home1),
  }));
};

/** The term with its last word completed, wherever that finds something. */
function keywordsFor(country: CountryCode, term: string): SuggestEntry[] {
  // "rotes so" splits into "rotes " and "so". A single word does not match the pattern, so the
  // start stays empty and the whole term is the last word.
  const [, start = "", lastWord = term] = term.match(/^(.*\s)(\S+)$/) ?? [];
  // The typed letters may stand anywhere in a word, so "fa" also leads to "sofa".
  const keywords = vocabularyOf(country)
    .filter((word) => word.includes(lastWord))
    .flatMap((word) => {
      const label = start + word;
      // Each candidate is searched in full, since a word of the vocabulary may find nothing
      // together with the words before it. A label that finds products only after a correction is
      // dropped.
      const { products, correction } = findProducts(country, label);
      const url = `${DESKTOP_SHOP}/s?q=${encodeURIComponent(label)}`;
      return products.length > 0 && !correction
        ? [{ type: "1keywords", label, url, count: products.length }]
        : [];
    });
  // A word and its plural find the same.
  return uniqBy(
    sortBy(keywords, [({ count }) => -count]),
    ({ label, count }) => `${label.slice(0, 4)} ${count}`,
  );
}

function categoriesFor(country: CountryCode, term: string, products: Product[]): SuggestEntry[] {
  // The count covers the whole category, not just the products found. The label must contain the
  // complete term, so a term of two words needs both side by side.
  return uniq(products.flatMap((product) => categoriesAbove(product)))
    .map(({ code, name }) => ({
      type: "2categories",
      id: code,
      label: textFor(country, name),
      url: `${DESKTOP_SHOP}/c/${code.toLowerCase()}-categories`,
      count: productsIn(code).length,
    }))
    .filter(({ label }) => label.toLowerCase().includes(term));
}

function productEntry({ country, origin }: Call, product: Product): SuggestEntry {
  const { code, name, desktopUrl } = productRecord(country, product);
  return {
    type: "3products",
    id: code,
    label: name,
    url: desktopUrl,
    image: `${origin}/media/i/dornvale/${product.picture}-192x144`,
    price: `<b>${priceLabel(country, localPrice(country, product.price))}</b>`,
  };
}

function plainEntries(country: CountryCode, codes: string[] = []): PlainProductEntry[] {
  // Codes without a product are left out, and a missing list gives an empty one.
  return codes
    .flatMap((code) => findProduct(code) ?? [])
    .map((product) => {
      const { code, name, desktopUrl, mainPicture, eyecatcher, price } = productRecord(country, product);
      return {
        code,
        name,
        url: desktopUrl,
        picture: mainPicture,
        eyecatchers: eyecatcher?.map((label) => ({ code: label })),
        price: { value: price.current, specialOfferType: { numberOfAsterisks: price.numberOfAsterisks } },
        oldPrice: price.old ? { value: price.old } : undefined,
        savedPercent: price.savedPercent,
      };
    });
}
