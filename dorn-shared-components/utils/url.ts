import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { getRelativePath, isAbsoluteUrl } from "@core/urls/address";
import { type Media, seoTail } from "@core/urls/media";
import { hasPhoneScheme, openWindow } from "@core/urls/openWindow";
import { parseQuery, type Query } from "@core/urls/query";

export { isNonMatchingHost } from "@core/configuration/activeProfile";
export { correctProtocolRelativeUrl } from "@core/urls/address";
export { isAbsoluteUrl };

export function getCmsPageUrl(pageCode: string): string {
  return environment().isMobile ? `/c/${pageCode}` : `/cms/page/${pageCode}`;
}

export function getHelpCenterPageUrl(pageCode: string): string {
  return environment().isMobile ? `/helpcenter/code/${pageCode}` : `/cms/page/${pageCode}`;
}

/** Where a link record leads: a content page, a category, a product or an address. */
export interface LinkTarget {
  pageCode?: string;
  categoryCode?: string;
  productCode?: string;
  url?: string;
}

/** The address of a link record; empty for one that leads nowhere. */
export function getRedirectUrl({ pageCode, categoryCode, productCode, url }: LinkTarget): string {
  if (pageCode) return getCmsPageUrl(pageCode);
  if (categoryCode) return `/categories/${categoryCode}`;
  if (productCode) return `/p/${productCode}`;
  if (!url) return "";
  return environment().isMobile && !hasPhoneScheme(url) ? getRelativePath(url) : url;
}

export function parseUrlQuery(text: unknown): Query | undefined;
export function parseUrlQuery(text: unknown, key: string): string | undefined;
export function parseUrlQuery(text: unknown, key?: string) {
  if (typeof text !== "string") return undefined;
  const query = parseQuery(text, true);
  return key ? query[key] : query;
}

type QueryValue = string | number | null | undefined;

export function objectToQuerystring(record: Record<string, QueryValue>): string {
  return Object.entries(record)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join("&");
}

/**
 * The query of a list's address after one of its choices has changed; another choice starts the list at its first
 * page. A parsed query that is given takes the new value too.
 */
export function createNewUrlQueryString(
  location: Pick<Location, "search">,
  key: string,
  value: QueryValue,
  parsedQuery: Record<string, QueryValue> = parseQuery(location.search, true),
): string {
  const query = value ? Object.assign(parsedQuery, { [key]: value }) : { ...parsedQuery, [key]: undefined };
  if (key !== "currentPage") query.currentPage = 1;
  return objectToQuerystring(query);
}

/** The address of an image in the pixels that the caller has worked out; empty without a file. */
export function createImageUrl(config: Config, media: Media, width?: number, height?: number): string {
  const file = media.filename || media.hashCode || media.cdnFilename || media.url;
  if (!file) return "";
  if (media.mediaProvider === "HYBRIS") return `${config.get("desktopBaseUrl") ?? ""}${file}`;

  const size = { w: width || undefined, h: height || undefined, sm: width || height ? "MC" : undefined };
  return `${config.get("baseImageUrl")}${file}${seoTail(media)}?${objectToQuerystring(size)}`;
}

/** Opens the phone's browser (`system`) or a page above the shop; on the web a new tab. */
export function openInNewWindow(url: string, system = false, showLocation = false) {
  return openWindow(url, { system, features: `location=${showLocation ? "yes" : "no"}` });
}
