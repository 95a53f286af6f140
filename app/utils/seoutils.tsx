/*
 * Builds the page head of a screen from an SEO record and supplies the helpers around it. Missing
 * parts of the record lead to a fallback title or to tags left out, so getMeta also works without
 * a record. reduceTrackingData changes the object it is given, whereas safeMerge returns a new
 * one.
 */
import type { Config } from "@core/configuration/configuration";
import { deepMerge } from "@core/configuration/deepMerge";
import type { Locale } from "@core/locale/locale";
import { Head } from "@core/react/Head";
import type { SeoRecord } from "@core/seo/types";
import type { ReactElement } from "react";
import { removeHashAndQueryParams, replaceHttpWithHttps } from "./urlutils";

/** Titles into which the back end has written a missing part. */
export const invalidDataRegex = /^null|\snull\s|null$/;

/**
 * One stray "null" replaces the whole title, not just the part. The pattern has no global flag, so
 * test keeps no position between calls.
 */
export function getTitle(locale: Locale, title?: string | null): string {
  return title && !invalidDataRegex.test(title) ? title : fallbackTitle(locale);
}

/** Writes the names into the record as its page levels. */
export function reduceTrackingData<Data extends { [level: `level${number}`]: string | undefined }>(
  names: readonly (string | undefined)[],
  trackingData: Data,
): Data {
  // Positions count from 0 and levels from 1: "Sofas" and "Ecksofas" become level1 and level2. An
  // undefined name overwrites its level, while levels beyond the list keep their values.
  const levels = Object.fromEntries(names.map((name, index) => [`level${index + 1}`, name]));
  return Object.assign(trackingData, levels);
}

/** The page head of a screen. */
export function getMeta(config: Config, locale: Locale, seo: SeoRecord = {}): ReactElement {
  const { noIndex, noFollow, title, canonical, description, bodyScope, bodyCode } = seo;
  // The value is not always a list; anything else counts as no alternates.
  const alternates = Array.isArray(seo.baseStoreRelatedItems) ? seo.baseStoreRelatedItems : [];
  // Scope and code are spread last and so win over attributes of the same name; empty ones add
  // nothing.
  const bodyAttributes = {
    ...seo.bodyAttributes,
    ...(bodyScope ? { "data-tracking-scope": bodyScope } : {}),
    ...(bodyCode ? { "data-tracking-code": bodyCode } : {}),
  };

  return (
    <Head
      robots={`${noIndex ? "noindex" : "index"}, ${noFollow ? "nofollow" : "follow"}`}
      title={title || fallbackTitle(locale)}
      alternates={noIndex || alternates.length === 0 ? undefined : alternates}
      canonical={!noIndex && config.supports("canonicalLink") ? correctCanonicalUrl(canonical) : undefined}
      description={description ?? undefined}
      bodyAttributes={bodyAttributes}
    />
  );
}

function fallbackTitle(locale: Locale): string {
  return locale.getMessage("seo.fallback.title", "Dornvale");
}

/**
 * Takes unknown and yields undefined for anything but a string, so a malformed record costs only
 * the link.
 */
export function correctCanonicalUrl(url: unknown): string | undefined {
  return typeof url === "string" ? replaceHttpWithHttps(removeHashAndQueryParams(url)) : undefined;
}

/** A merged copy; the source's absent values leave those of the object. */
export function safeMerge<Target extends object, Source extends object>(
  object: Target,
  source?: Source | null,
): Target & Source {
  return deepMerge<Target & Source>(object, source ?? undefined);
}
