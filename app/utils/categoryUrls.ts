import type { Config } from "@core/configuration/configuration";
import { getUrlParser } from "@core/urls/address";
import { escapeRegExp } from "es-toolkit";
import { splitAtFilters } from "./facetUrls";

/** Of the bargains. */
export const hotdealsCategory = (config: Config) => `${config.get("categoryFacet")}-c0`;

/** The words that mark a path segment as a category. */
function categoryWords(config: Config) {
  const prefix = config.get("categoryFacet") ?? "";
  const suffixes = [config.get("categorySuffixFacet") ?? "", config.get("parentCategoryFacet") ?? ""];
  return { prefix, suffixes };
}

export function isValidCategory(config: Config, value?: string | null): boolean {
  if (!value) return false;
  const { prefix, suffixes } = categoryWords(config);
  return value.startsWith(prefix) || suffixes.some((suffix) => value.endsWith(suffix));
}

const categoryCode = "[cC]\\d[cC\\d]*";
const categoryCodes = `${categoryCode}(?:-+${categoryCode})*`;

/** Finds the codes in a category's path, for example C1-C12 in "/kategorien-C1-C12/sofas". */
export function splitCategoryUrl(config: Config, path = ""): { categoryCode: string; rest: string } | null {
  const prefix = escapeRegExp(config.get("categoryFacet") ?? "");
  const parentSuffix = escapeRegExp(config.get("parentCategoryFacet") ?? "");
  const forms = [
    `^/?${prefix}-(${categoryCode})(.*)`,
    `^/?(${categoryCode})-(?:v_)?${parentSuffix}(.*)`,
    `(${categoryCodes})-+(?:v_)?categories(.*)`,
    `^.*?-(${categoryCode})(.*)`,
  ];

  for (const form of forms) {
    const match = path.match(new RegExp(form));
    if (!match) continue;
    const [, code = "", afterCode = ""] = match;
    const [, moreCodes = "", rest = ""] = afterCode.match(`^-*((?:${categoryCodes}-*)?)(.*)`) ?? [];
    return { categoryCode: `${code}-${moreCodes}`.split("-").filter(Boolean).join("-"), rest };
  }
  return null;
}

export function getRawCategoryCode(config: Config, value = ""): string | null {
  const { prefix, suffixes } = categoryWords(config);
  const isPlainCode = !value.split("-").some((part) => part === prefix || suffixes.includes(part));
  return isPlainCode ? value : (splitCategoryUrl(config, value)?.categoryCode ?? null);
}

export interface CategoryMatch {
  url: string;
  params: { category?: string; facets?: string };
}

/** The routes take a filter value such as "c4" for the end of a category; this gives it back to the filters. */
export function listingParams(params: CategoryMatch["params"]): CategoryMatch["params"] {
  const [category, filters] = splitAtFilters(params.category ?? "");
  if (!filters) return params;
  const facets = [filters.replace(/^\//, ""), params.facets].filter(Boolean).join("/");
  return { category: category || undefined, facets };
}

export function getCategoryDataFromMatch(config: Config, match: CategoryMatch) {
  const params = listingParams(match.params);
  const code = splitCategoryUrl(config, params.category)?.categoryCode ?? "";
  return {
    category: code && `${code}-categories`,
    categoryCode: code,
    facets: params.facets,
    params: (getUrlParser(match.url)?.query ?? "").replace(/^\?/, "&"),
  };
}

/**
 * Whether a text is the facet of the bargains around a place: "48.21-16.37-100-1010-geo". Some countries write their
 * postal codes with a blank, and some places have none.
 */
export function isValidGeoLocation(config: Config, value: string): boolean {
  const radius = config.get("schnaeppchenSearchRadius");
  return new RegExp(`^\\d+\\.\\d+-\\d+\\.\\d+-${radius}-[\\d ]*-${config.get("geoFacet")}`, "i").test(value);
}
