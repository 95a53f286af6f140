import { getCurrentPathArray } from "@app/utils/urlutils";
import type { Config } from "@core/configuration/configuration";
import { safeEncode } from "@core/urls/safeEncode";
import { urlWithoutSecrets } from "@core/utils/withoutSecrets";
import { getTrackingDeviceType } from "./datautils";

/** The query of a route, then its path segments. */
type PathArray = [query: Record<string, string>, ...segments: string[]];

/** Names the screen that the phone app shows: there the page's own address is the same for all. */
export function buildVirtualPath(config: Config, allowedNames?: string[]): string {
  let base = getBaseUrl(config).replace(/\/m\/$/, "");
  if (!base.endsWith("/")) base += "/";
  if (getTrackingDeviceType() === "app") base = base.replace(/(https?:\/\/)m\./, "$1app.");

  return urlWithoutSecrets(base + buildPath(getCurrentPathArray(config), allowedNames));
}

/** Query parameters with an allowed name become path elements, the others stay in the query. */
export function buildPath([query, ...segments]: PathArray, allowedNames: string[] = []): string {
  const pairs = Object.entries(query).sort(([first], [second]) => (first < second ? -1 : 1));
  const isElement = ([name]: [string, string]) => allowedNames.includes(name);

  const elements = pairs.filter(isElement).map(([name, value]) => `-${name}/${value}`);
  const parameters = pairs
    .filter((pair) => !isElement(pair))
    .map(([name, value]) => `${safeEncode(name)}=${safeEncode(value)}`);

  const path = [segments.join("/"), elements.join("/")].filter(Boolean).join("/");
  return parameters.length ? `${path}?${parameters.join("&")}` : path;
}

export function getBaseUrl(config: Config, location: Location = window.location): string {
  return location.protocol === "file:"
    ? (config.get("baseUrl") ?? "")
    : `${location.protocol}//${location.host}`;
}

/** The mobile host that belongs to a desktop shop's address. */
export function buildIframeRootUrl(url: string): string {
  return url
    .replace(/^(https?:\/\/)www\./, "$1")
    .replace(/^(https?:\/\/)/, "$1m.")
    .replace(/\/+$/, "");
}
