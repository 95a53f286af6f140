import { categoriesMappingSelector } from "@app/selectors/navigation";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import {
  correctProtocolRelativeUrl,
  getRelativePath,
  getSeoUrl,
  getUrlParser,
  isAbsoluteUrl,
} from "@core/urls/address";
import { isOpenable } from "@core/urls/openWindow";
import { parseQuery, type Query } from "@core/urls/query";
import { escapeRegExp } from "es-toolkit";
import type { CategoriesMapping } from "./datautils";
import { stripAccents } from "./stringutils";

export { openInNewWindow } from "@core/urls/openInNewWindow";
export { appendParamToUrl, replaceQueryParam, replaceQueryParams } from "@core/urls/queryParams";
export {
  createDatasheetUrl,
  createImageUrl,
  createVideoPoster,
  createVideoUrl,
  type ImageOptions,
  type ImageSize,
  type ImageSource,
} from "./mediaUrls";
export { correctProtocolRelativeUrl, getRelativePath, getSeoUrl, isAbsoluteUrl };

function removeQueryParams(url?: string): string | undefined {
  return url?.replace(/\?.*/s, "");
}

function removeHash(url?: string): string | undefined {
  return url?.replace(/#.*/s, "");
}

export function removeHashAndQueryParams(url?: string): string | undefined {
  return removeQueryParams(removeHash(url));
}

export function replaceHttpWithHttps(url: string): string {
  return url.replace(/^http:\/\//i, "https://");
}

/** An address that works from the app's page on the phone, which is a file. */
export function sanitize(url: string): string {
  if (!_isFileProtocol()) return url;
  const trimmed = url.trim();
  return trimmed.startsWith("/") ? correctProtocolRelativeUrl(trimmed) : url;
}

export function adjustProtocol(url: string, protocol: string): string {
  const prefix = protocol && !protocol.endsWith(":") ? `${protocol}:` : protocol;
  return url.replace(/^(https?|file):\/\//, () => `${prefix}//`);
}

export function urlMerge(base = "", path = ""): string {
  if (base.endsWith("/") && path.startsWith("/")) return base + path.slice(1);
  if (path.startsWith("?")) return base.replace(/\/$/, "") + path;
  const isJoined = base.endsWith("/") || path.startsWith("/") || !base || !path;
  return isJoined ? base + path : `${base}/${path}`;
}

/** False when the page stands at an address that the back end has since replaced by `url`. */
export function isNewUrl(currentPath = "", url?: string): boolean {
  return getRelativePath(currentPath).includes(getRelativePath(getSeoUrl(url) ?? ""));
}

export function parseUrlQuery(text: unknown, key?: undefined, decode?: boolean): Query | null;
export function parseUrlQuery(text: unknown, key: string, decode?: boolean): string | null | undefined;
export function parseUrlQuery(text: unknown, key?: string, decode = false) {
  if (typeof text !== "string") return null;
  const query = parseQuery(text, decode);
  return key ? query[key] : query;
}

/** Base64 knows single bytes only, so letters beyond ASCII are percent-encoded first. */
export function getSiteCacheEncodedUrls(urls: string[]): string[] {
  return urls.map((url) => btoa(url.replace(/[\u0080-\uffff]+/g, encodeURIComponent)));
}

export function isSiteCacheBlacklistedUrl(config: Config, url: string): boolean {
  return (config.get("siteCacheBlacklistedUrlPatterns") ?? []).some((pattern) => url.includes(pattern));
}

export function isError500Page(): boolean {
  return window.location.href.includes("error/500");
}

export function isCheckoutPage(): boolean {
  return /checkout\/(login|payment|summary|intermediate|address|close|thankyou)/.test(window.location.href);
}

/** The current route, which the phone app keeps in the page's hash. */
export function getCurrentHash(config: Config): string {
  if (typeof window === "undefined") return "";
  const { hash, pathname } = window.location;
  if (hash) return hash.replace(/^#\/?!?/, "");

  const appPath = `/${config.get("appName")}/`;
  return pathname.startsWith(appPath) ? pathname.slice(appPath.length) : pathname.replace(/^\//, "");
}

/** The query of the current route, then the segments of its path. */
export function getCurrentPathArray(config: Config): [query: Record<string, string>, ...segments: string[]] {
  const route = getCurrentHash(config);
  const queryStart = route.indexOf("?");
  if (queryStart < 1) return [{}, ...route.split("/")];

  const pairs = route
    .slice(queryStart + 1)
    .split("&")
    .filter(Boolean)
    .map((pair) => {
      const [name = "", ...value] = pair.split("=");
      return [name, value.join("=")];
    });
  return [Object.fromEntries(pairs), ...route.slice(0, queryStart).split("/")];
}

export function getReplacedUrl(): string {
  if (typeof window === "undefined") return "";
  const { href, hash } = window.location;
  return environment().isNative && !hash.includes("#/") ? href.replace("#", "#/") : href;
}

function _isFileProtocol(): boolean {
  return typeof window !== "undefined" && window.location.protocol.includes("file");
}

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

function getCategoriesMappingFromStore(): CategoriesMapping | null | undefined {
  return globalThis.reduxStore && categoriesMappingSelector(globalThis.reduxStore.getState());
}

export function getCategoryUrlFromCategoriesMapping(
  config: Config,
  value?: string,
  mapping = getCategoriesMappingFromStore(),
): string | null | undefined {
  if (!value || !mapping) return undefined;
  const code = getRawCategoryCode(config, value)?.toUpperCase() ?? "";
  return getSeoUrl(mapping[code]?.restSeoDTO?.url);
}

export interface CategoryMatch {
  url: string;
  params: { category?: string; facets?: string };
}

export function getCategoryDataFromMatch(config: Config, { url, params }: CategoryMatch) {
  const code = splitCategoryUrl(config, params.category)?.categoryCode ?? "";
  return {
    category: code && `${code}-categories`,
    categoryCode: code,
    facets: params.facets,
    params: (getUrlParser(url)?.query ?? "").replace(/^\?/, "&"),
  };
}

/** Whether a text is the facet of the bargains around a place: "48.21-16.37-100-1-geo". */
export function isValidGeoLocation(config: Config, value: string): boolean {
  const radius = config.get("schnaeppchenSearchRadius");
  return new RegExp(`^\\d+\\.\\d+-\\d+\\.\\d+-${radius}-\\d+-${config.get("geoFacet")}`, "i").test(value);
}

const letterNames: Record<string, string> = {
  ä: "ae",
  Ä: "ae",
  ö: "oe",
  Ö: "oe",
  ü: "ue",
  Ü: "ue",
  ß: "ss",
  Æ: "Ae",
  æ: "ae",
  Ø: "O",
  ð: "O",
  ø: "o",
  Þ: "P",
  þ: "p",
  Đ: "D",
  đ: "d",
};

/** A name as a path segment: "Ecksofa, Grün & Weiß" becomes "ecksofa-gruen-weiss". */
export function beautifyUrlStrings(text?: string | null): string {
  const named = (text ?? "")
    .replace(/[, ]/g, "-")
    .replace(/[()]/g, "_")
    .replaceAll("&", "")
    .replace(/[äöüßæøðþđ]/gi, (letter) => letterNames[letter] ?? letter);
  return stripAccents(named)
    .replace(/<\/[^>]*>/g, "-")
    .replace(/<[^>]*>/g, "")
    .replace(/[^a-z\d_-]/gi, "-")
    .replace(/-+/g, "-")
    .toLowerCase();
}

export interface ProductQrLink {
  area?: string;
  store?: string;
  code?: string;
  variant?: string;
  statisticCode?: string;
}

/** Reads the links behind the codes on the price tags; empty for any other text. */
export function decodeQrUrl(text: string): ProductQrLink {
  const tagStart = text.toLowerCase().lastIndexOf("/qr");
  if (tagStart >= 0) {
    const segments = text.slice(tagStart + "/qr".length).match(/^(?:\/[^/]+)*/)?.[0] ?? "";
    const [, area, store, code, variant, statisticCode] = segments.split("/");
    return { area, store, code, variant, statisticCode };
  }
  return { code: text.match(/\/products\/product\/([^/]+)$/i)?.[1] };
}

/** Leaves the shop's page for an address, or for the app of the phone that handles it. */
export function openLink(url: string) {
  if (isOpenable(url)) window.location.href = url;
}
