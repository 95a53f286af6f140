import type { Config } from "@core/configuration/configuration";
import { deepMerge } from "@core/configuration/deepMerge";
import { environment } from "@core/environment";
import type { Locale } from "@core/locale/locale";
import { cloneDeep, update } from "es-toolkit/compat";
import type { ReactElement } from "react";
import { Helmet } from "react-helmet-async";
import { beautifyUrlStrings, replaceHttpWithHttps } from "./urlutils";

/** What a screen tells search engines, usually made from the back end's `restSeoDTO`. */
export interface SeoRecord {
  noFollow?: boolean | null;
  noIndex?: boolean | null;
  title?: string | null;
  canonical?: string | null;
  description?: string | null;
  bodyAttributes?: Record<string, string>;
  /** Tracking scope and code of the page's body. */
  bodyScope?: string | null;
  bodyCode?: string | null;
  /** The same page in other languages; an empty record drops those of the back end. */
  baseStoreRelatedItems?: { locale: string; url: string }[] | Record<string, never> | null;
}

/** Titles into which the back end has written a missing part. */
export const invalidDataRegex = /^null|\snull\s|null$/;

export function getTitle(locale: Locale, title?: string | null): string {
  return title && !invalidDataRegex.test(title) ? title : fallbackTitle(locale);
}

/** Writes the names into the record as its page levels. */
export function reduceTrackingData<Data extends { [level: `level${number}`]: string | undefined }>(
  names: readonly (string | undefined)[],
  trackingData: Data,
): Data {
  const levels = Object.fromEntries(names.map((name, index) => [`level${index + 1}`, name]));
  return Object.assign(trackingData, levels);
}

/** The page head of a screen. */
export function getMeta(config: Config, locale: Locale, seo: SeoRecord = {}): ReactElement {
  const { noIndex, noFollow, title, canonical, description, bodyScope, bodyCode } = seo;
  const alternates = Array.isArray(seo.baseStoreRelatedItems) ? seo.baseStoreRelatedItems : [];
  const bodyAttributes = {
    ...seo.bodyAttributes,
    ...(bodyScope ? { "data-tracking-scope": bodyScope } : {}),
    ...(bodyCode ? { "data-tracking-code": bodyCode } : {}),
  };

  return (
    <Helmet bodyAttributes={bodyAttributes}>
      <meta name="robots" content={`${noIndex ? "noindex" : "index"}, ${noFollow ? "nofollow" : "follow"}`} />
      <title>{title || fallbackTitle(locale)}</title>
      {!noIndex &&
        alternates.map((alternate) => (
          <link key={alternate.locale} rel="alternate" hrefLang={alternate.locale} href={alternate.url} />
        ))}
      {!noIndex && canonical && config.supports("canonicalLink") && (
        <link rel="canonical" href={correctCanonicalUrl(canonical)} />
      )}
      {description && <meta name="description" content={description} />}
    </Helmet>
  );
}

function fallbackTitle(locale: Locale): string {
  return locale.getMessage("seo.fallback.title", "Dornvale");
}

export function correctCanonicalUrl(url: unknown): string | undefined {
  return typeof url === "string" ? replaceHttpWithHttps(url.replace(/[#?].*/s, "")) : undefined;
}

const storeListPath = /subsidiaries\/?(?:\/map$|$)/;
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

/** A merged copy; the source's absent values leave those of the object. */
export function safeMerge<Target extends object, Source extends object>(
  object: Target,
  source?: Source | null,
): Target & Source {
  return deepMerge<Target & Source>(object, source ?? undefined);
}

/** A copy in which the value at the dotted path is the updater's. */
export function safeUpdate<Target extends object>(
  object: Target,
  path: string,
  updater: (value: unknown) => unknown,
): Target {
  return update(cloneDeep(object), path, updater);
}

export default { getTitle, reduceTrackingData };
