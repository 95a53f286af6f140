/*
 * Turns the flat list of search suggestions into three lists, for keywords, categories and
 * products, each entry with an address within this shop. Every entry kept gets its address from
 * getSearchUrl, which looks up a category's code in the mapping passed in. Keywords and categories
 * then have the search term marked in their labels, while products have their image address
 * sanitized instead.
 */
import type { CategoriesMapping } from "@core/category/types";
import type { SuggestEntry, Suggestion, SuggestSearchData } from "@core/search/types";
import { getSeoUrl } from "@core/urls/address";
import { safeDecode } from "@core/urls/safeDecode";
import { safeEncode } from "@core/urls/safeEncode";
import { escapeRegExp } from "es-toolkit";
import { sanitize } from "./linkutils";

type Categories = CategoriesMapping | null | undefined;

const KEYWORD = "1keywords";
const CATEGORY = "2categories";
const PRODUCT = "3products";

/** The three lists of suggestions; null where the back end has none at all. */
export function convertSuggestSearchData(
  categories: Categories,
  answer: SuggestEntry[] | null | undefined,
  encodedTerm: string,
): SuggestSearchData | null {
  if (!answer?.length) return null;
  const term = safeDecode(encodedTerm);
  // Entries without a label are dropped, and so are those of an unknown type. The rest keep the
  // order of the answer.
  const ofType = (type: string) =>
    answer.flatMap(({ label, ...entry }): Suggestion[] =>
      label && entry.type === type
        ? [{ ...entry, label, url: getSearchUrl(categories, { ...entry, label }) }]
        : [],
    );
  const highlighted = (entry: Suggestion) => ({
    ...entry,
    highlightedLabel: highlightPhrase(entry.label, term),
  });

  return {
    keywords: ofType(KEYWORD).map(highlighted),
    categories: ofType(CATEGORY).map(highlighted),
    products: ofType(PRODUCT).map((entry) => ({ ...entry, image: entry.image && sanitize(entry.image) })),
  };
}

/** The path of this shop for an entry's address in the shop for large screens. */
export function getSearchUrl(categories: Categories, { type, url, label = "" }: SuggestEntry): string {
  if (!url) return "";
  // If the sign is missing, lastIndexOf gives -1 and the slice starts at 0, so the whole address
  // comes back.
  const after = (sign: string) => url.slice(url.lastIndexOf(sign) + 1);
  switch (type) {
    case KEYWORD:
      return `s?s=${safeEncode(label)}`;
    case CATEGORY: {
      // Cuts the last hyphen and what follows: "/sofas/ab-12-de" gives "ab-12-de", then "ab-12",
      // then "AB-12". Without an address in the mapping the result is "/-AB-12".
      const code = after("/")
        .replace(/-[^-]*$/, "")
        .toUpperCase();
      return getSeoUrl(categories?.[code]?.restSeoDTO?.url) ?? `/-${code}`;
    }
    case PRODUCT:
      return `/p/${after(url.includes("=") ? "=" : "/")}`;
    default:
      return "";
  }
}

/**
 * The outer group makes split keep the tags and entities. Quoted attribute values are matched as a
 * whole, so that a ">" inside them doesn't end the tag.
 */
const TAG_OR_ENTITY = /(<[a-z/!](?:"[^"]*"|'[^']*'|[^"'>])*>|&#?\w+;)/i;

/** Marks every occurrence of a term in the text of a markup, and none in its tags and entities. */
export function highlightPhrase(markup: string, term?: string): string {
  if (!term) return markup;
  // Escaped, since a typed term such as "1+1" has to match literally.
  const occurrences = new RegExp(escapeRegExp(term), "gi");
  const mark = (text: string) => text.replace(occurrences, '<mark class="searchresults__mark">$&</mark>');
  // Text lands at even positions and tags at odd ones: "<b>Sofa</b>" splits into "", "<b>",
  // "Sofa", "</b>" and "".
  return markup
    .split(TAG_OR_ENTITY)
    .map((part, index) => (index % 2 === 0 ? mark(part) : part))
    .join("");
}
