/*
 * Translates a mobile store path into the desktop shop's address by swapping the part from
 * "subsidiaries" on for the configured desktop word and its details. It gives null in the app, for
 * other pages and where the word is not configured.
 */
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { beautifyUrlStrings } from "./beautifyUrlStrings";
import { replaceHttpWithHttps } from "./urlutils";

const storeListPath = /subsidiaries\/?(?:\/map$|$)/;
/**
 * "subsidiaries/map" belongs to the list, while "subsidiaries/maple" counts as a store page.
 */
const storePagePath = /subsidiaries\/(?!map$).+/;

/** The desktop shop's address of a store list or store page; null for any other page. */
export function mapMobileToDesktopUrl(
  config: Config,
  path = "",
  store: { name?: string; code?: string } = {},
): string | null {
  if (environment().isNative) return null;

  const mobilePath = path.replace(/^\/+/, "");
  const { subsidiaries: listWord, subsidiary: storeWord } = config.get("desktopUrlTerms") ?? {};
  // The replacement is a function so that a "$" in a store's name is taken literally.
  const desktopUrl = (pattern: RegExp, ...destination: string[]) =>
    `${replaceHttpWithHttps(config.get("desktopBaseUrl") ?? "")}/${mobilePath.replace(pattern, () => destination.join("/"))}`;

  if (storeListPath.test(mobilePath)) {
    return listWord ? desktopUrl(storeListPath, listWord, (config.get("country") ?? "").toUpperCase()) : null;
  }
  if (storePagePath.test(mobilePath) && storeWord) {
    return desktopUrl(storePagePath, storeWord, beautifyUrlStrings(store.name ?? ""), store.code ?? "");
  }
  return null;
}
