import { hotdealsCategory, isValidCategory, isValidGeoLocation } from "@app/utils/categoryUrls";
import { parseUrlQuery } from "@app/utils/linkutils";
import { searchTermOf } from "@app/utils/listingutils";
import { replaceQueryParam } from "@app/utils/urlutils";
import type { Config } from "@core/configuration/configuration";
import type { RouteProperties } from "@core/router/RouterContext";
import type { Place } from "@core/stores/Position";

/** What the address of a filter screen says of the listing that is being filtered. */
export interface FilterAddress {
  /** "/s/facets", or "/hs/facets" for the bargains. */
  base: string;
  isHotdeal: boolean;
  /** The first segment behind the screen's own: the category, or without one the first filter. */
  segment: string;
  /** Further filters, or the place of the bargains. */
  rest: string;
  /** The segment where it is a category; else that of all bargains, or empty. */
  category: string;
  /** The rest where it is a place; else empty. */
  geo: string;
}

const DEFAULT_SORTING = "popular";
const SORTING = "selectedSortBy";

export function readFilterAddress(config: Config, { match, location }: RouteProperties): FilterAddress {
  const { category: segment = "", 0: rest = "" } = match.params;
  const isHotdeal = /^\/hs\//i.test(location.pathname);
  const defaultCategory = isHotdeal ? hotdealsCategory(config) : "";
  return {
    base: isHotdeal ? "/hs/facets" : "/s/facets",
    isHotdeal,
    segment,
    rest,
    category: isValidCategory(config, segment) ? segment : defaultCategory,
    geo: isValidGeoLocation(config, rest) ? rest : "",
  };
}

/** The place that the address names, where it filters the bargains near one. */
export function placeIn({ geo }: FilterAddress): Place | undefined {
  if (!geo) return undefined;
  const [lng, lat, _radius, postalCode] = geo.split("-");
  return { position: { lng: Number(lng), lat: Number(lat) }, postalCode: postalCode || null };
}

/** Joins the parts that are there. */
export const pathOf = (...parts: string[]) =>
  parts
    .filter(Boolean)
    .join("/")
    .replace(/\/{2,}/g, "/");

/** The orders to choose from. */
export const getSortingOptions = (config: Config, { isHotdeal }: FilterAddress) =>
  (config.get("sortings") ?? []).filter((key) => isHotdeal || key !== "geoNear");

export const sortingIn = (config: Config, search: string) =>
  parseUrlQuery(search, SORTING) || (config.get("sortings")?.[0] ?? DEFAULT_SORTING);

/** The query with another order. Near a place the default is named too, or the nearest bargains would come first. */
export function withSorting({ geo }: FilterAddress, search: string, key: string): string {
  if (geo || key !== DEFAULT_SORTING) return replaceQueryParam(search, SORTING, key);
  return search.replace(new RegExp(`[?&]${SORTING}=[^&]*`, "gi"), "").replace(/^&/, "?");
}

/** The query with nothing but its search term. */
export function onlyTerm(search: string): string {
  const term = searchTermOf(search);
  return term && `?s=${term}`;
}
