import { getNetworkProps, PROPERTIES } from "@app/utils/networkutils";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { isReadable } from "@core/urls/isReadable";
import { pathSegment } from "@core/urls/pathSegment";
import { replaceQueryParam } from "@core/urls/queryParams";
import { safeDecode } from "@core/urls/safeDecode";
import { safeEncode } from "@core/urls/safeEncode";

/**
 * Path and query of a page of the product search; `params` continues the query, so it begins with "&".
 * Apart from the api, since the start script asks for a listing before the shop is there.
 */
export function productSearchPath(
  config: Config,
  pagingOffset: number,
  category: string,
  params: string,
  facets: string,
): string {
  const path = (category && `${category.toLowerCase()}/`) + facets.replace(/^\/+/, "");
  const paging = `paging.offset=${pagingOffset}&numProducts=${pageSize(config)}`;
  return `search/${encodePath(path)}?${paging}${replaceQueryParam(encodeValues(params), "s", null, "fh_search")}`;
}

/** A path comes encoded from an address and plain from a filter's values. */
function encodePath(path: string): string {
  return path.split("/").map(safeDecode).map(pathSegment).join("/");
}

/** An address that somebody has written by hand may hold a "%" that means itself. */
function encodeValues(params: string): string {
  return params.replace(/[^&=]+/g, (value) => (isReadable(value) ? value : safeEncode(value)));
}

function pageSize(config: Config): number {
  const type = environment().networkEffectiveType?.toLowerCase() || "default";
  const hasProfile = environment().isSSR || type in PROPERTIES;
  return (!hasProfile && config.get("productListingPageSize")) || getNetworkProps(type).products.number;
}
