/*
 * Cuts and rewrites addresses and reads the current route from the window. The route comes from
 * the hash if there is one, else from the path, and is then split into query and segments. Helpers
 * for media, query parameters and relative addresses are passed on from other modules, so callers
 * can import them from here.
 */
import type { Config } from "@core/configuration/configuration";
import { getRelativePath, getSeoUrl, isAbsoluteUrl } from "@core/urls/address";

export { openInNewWindow } from "@core/urls/openInNewWindow";
export { replaceQueryParam, replaceQueryParams } from "@core/urls/queryParams";
export {
  createDatasheetUrl,
  createImageUrl,
  createVideoPoster,
  createVideoUrl,
  type ImageOptions,
  type ImageSize,
  type ImageSource,
} from "./mediaUrls";
export { getRelativePath, getSeoUrl, isAbsoluteUrl };

/**
 * The `s` flag lets the dot match line breaks too, so nothing after the question mark survives.
 */
function removeQueryParams(url: string): string {
  return url.replace(/\?.*/s, "");
}

function removeHash(url: string): string {
  return url.replace(/#.*/s, "");
}

export function removeHashAndQueryParams(url: string): string {
  return removeQueryParams(removeHash(url));
}

export function replaceHttpWithHttps(url: string): string {
  return url.replace(/^http:\/\//i, "https://");
}

export function adjustProtocol(url: string, protocol: string): string {
  const prefix = protocol && !protocol.endsWith(":") ? `${protocol}:` : protocol;
  return url.replace(/^(https?|file):\/\//, () => `${prefix}//`);
}

/**
 * Patterns are plain substrings, and without any configured no address is blocked.
 */
export function isSiteCacheBlacklistedUrl(config: Config, url: string): boolean {
  return (config.get("siteCacheBlacklistedUrlPatterns") ?? []).some((pattern) => url.includes(pattern));
}

export function isError500Page(): boolean {
  return window.location.href.includes("error/500");
}

/**
 * The whole address is searched, hash included, so this also works for routes kept there. The cart
 * is not among the screens.
 */
export function isCheckoutPage(): boolean {
  return /checkout\/(login|payment|summary|intermediate|address|close|thankyou)/.test(window.location.href);
}

/** The current route, which the phone app keeps in the page's hash. */
export function getCurrentHash(config: Config): string {
  if (typeof window === "undefined") return "";
  const { hash, pathname } = window.location;
  if (hash) return hash.replace(/^#\/?!?/, "");

  // The closing slash keeps a longer name that merely starts with the app's name from being cut.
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
      // Only the first equals sign separates: `x=1=2` gives `1=2` for `x`. Values stay encoded.
      const [name = "", ...value] = pair.split("=");
      return [name, value.join("=")];
    });
  return [Object.fromEntries(pairs), ...route.slice(0, queryStart).split("/")];
}
