import { correctProtocolRelativeUrl, getRelativePath, getSeoUrl } from "@core/urls/address";
import { isOpenable } from "@core/urls/openWindow";
import { parseQuery, type Query } from "@core/urls/query";
import { safeEncode } from "@core/urls/safeEncode";

/** An address that works from the app's page on the phone, which is a file. */
export function sanitize(url: string): string {
  if (!_isFileProtocol()) return url;
  const trimmed = url.trim();
  return trimmed.startsWith("/") ? correctProtocolRelativeUrl(trimmed) : url;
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
  return urls.map((url) => btoa(url.replace(/[\u0080-\uffff]+/g, safeEncode)));
}

function _isFileProtocol(): boolean {
  return typeof window !== "undefined" && window.location.protocol.includes("file");
}

/** Leaves the shop's page for an address, or for the app of the phone that handles it. */
export function openLink(url: string) {
  if (isOpenable(url)) window.location.href = url;
}
