export function isAbsoluteUrl(url: string): boolean {
  return /^(https?|ftp|mailto):/.test(url);
}

export function isProtocolRelativeUrl(url: string): boolean {
  return url.startsWith("//");
}

export function correctProtocolRelativeUrl(url: string): string {
  return isProtocolRelativeUrl(url) ? `https:${url}` : url;
}

/** The path of a screen of the shop. */
export function getRelativePath(path: string): string {
  return `/${path}`.replace(/\/{2,}/g, "/");
}

export interface ParsedUrl {
  pathname: string;
  /** With its leading "?"; empty without one. */
  query: string;
}

/** Takes an address apart without changing how its characters are written. */
export function getUrlParser(url?: string | null): ParsedUrl | null {
  if (!url) return null;
  const [, pathname = "", query = ""] =
    url.match(/^(?:[a-z][a-z\d+.-]*:)?(?:\/\/[^/?#]*)?([^?#]*)(\?[^#]*)?/i) ?? [];
  return { pathname: pathname || "/", query };
}

/** The path part of an address that the back end gives for a category or a product. */
export function getSeoUrl(url?: string | null): string | null {
  return getUrlParser(url)?.pathname ?? null;
}
