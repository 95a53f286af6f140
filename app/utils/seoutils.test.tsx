/*
 * Checks titles, the rendered page head, the mapping of mobile paths to desktop pages, and the
 * merging of SEO records. The page head is rendered to static markup and compared tag by tag, with
 * the features of the configuration switched per case.
 */
import type { Locale } from "@core/locale/locale";
import type { SeoRecord } from "@core/seo/types";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, it } from "vitest";
import { mapMobileToDesktopUrl } from "./desktopUrls";
import { getMeta, getTitle, safeMerge } from "./seoutils";

/**
 * Returns the fallback text it is given, so "Dornvale" below is the title that the code itself
 * supplies.
 */
const locale = { getMessage: (_code: string, fallback: string) => fallback } as Locale;

// A "null" at either end or between blanks discards the whole title, but one inside a word, as in
// "Annullierung", does not.
it.each([
  ["", "Dornvale"],
  ["null", "Dornvale"],
  ["null Sofa", "Dornvale"],
  ["Sofa null", "Dornvale"],
  ["Sofa null Linea", "Dornvale"],
  ["Annullierung", "Annullierung"],
])("shows the title %j as %s", (title, shown) => {
  expect(getTitle(locale, title)).toBe(shown);
});

/**
 * The canonical address has an upper-case scheme, a query and a hash, so that one value shows all
 * three corrections.
 */
const seo: SeoRecord = {
  title: "Sofas",
  description: "Alle Sofas",
  canonical: "HTTP://shop.test/sofas?page=2#top",
  baseStoreRelatedItems: [{ locale: "de-AT", url: "https://at.test/sofas" }],
};
const alternate = '<link rel="alternate" hrefLang="de-AT" href="https://at.test/sofas"/>';
const canonical = '<link rel="canonical" href="https://shop.test/sofas"/>';
const head = (robots: string, title: string) => [
  `<meta name="robots" content="${robots}"/>`,
  `<title>${title}</title>`,
];
const description = '<meta name="description" content="Alle Sofas"/>';

// A hidden page loses its alternates and its canonical link even though the feature is on. The
// last case passes an object where a list belongs, which has to count as no alternates.
it.each<[string, SeoRecord, string[], string[]]>([
  [
    "a page to be found",
    seo,
    ["canonicalLink"],
    [...head("index, follow", "Sofas"), alternate, canonical, description],
  ],
  ["canonical links off", seo, [], [...head("index, follow", "Sofas"), alternate, description]],
  [
    "a hidden page",
    { ...seo, noIndex: true, noFollow: true },
    ["canonicalLink"],
    [...head("noindex, nofollow", "Sofas"), description],
  ],
  ["dropped alternates", { baseStoreRelatedItems: {} }, [], head("index, follow", "Dornvale")],
])("writes the page head for %s", (_case, record, features, expected) => {
  const markup = renderToStaticMarkup(getMeta(testConfig({}, features), locale, record));
  // Both sides are sorted because the order of the tags doesn't matter here. The first branch of
  // the pattern keeps a title together with its text; the second takes each other tag alone.
  expect(markup.match(/<title>.*?<\/title>|<[^>]+>/g)?.sort()).toEqual([...expected].sort());
});

const config = testConfig({
  country: "at",
  desktopBaseUrl: "http://www.shop.test",
  desktopUrlTerms: { subsidiaries: "filialen", subsidiary: "filiale" },
});

// The country is expected in upper case, the scheme as https and the "ü" of the store's name as
// "ue".
it.each([
  ["/subsidiaries", "https://www.shop.test/filialen/AT"],
  ["/subsidiaries/", "https://www.shop.test/filialen/AT"],
  ["/subsidiaries/map", "https://www.shop.test/filialen/AT"],
  ["/subsidiaries/123", "https://www.shop.test/filiale/haus-sued/123"],
  ["/cart", null],
])("finds the desktop page of %s", (path, expected) => {
  const store = { name: "Haus Süd", code: "123" };
  expect(mapMobileToDesktopUrl(config, path, store)).toBe(expected);
  expect(mapMobileToDesktopUrl(testConfig(), path, store)).toBeNull();
  // Comes last, since the same call has to find the address outside the native app first.
  setEnvironment({ isNative: true });
  expect(mapMobileToDesktopUrl(config, path, store)).toBeNull();
});

it("changes copies of a record and never the record", () => {
  const record = { title: "Sofas", related: [{ url: "a" }, { url: "b" }] };
  const untouched = structuredClone(record);

  // An undefined title leaves "Sofas" in place, and lists merge by position: "a" becomes "c" while
  // "b" stays.
  expect(safeMerge(record, { title: undefined, noIndex: true, related: [{ url: "c" }] })).toEqual({
    title: "Sofas",
    noIndex: true,
    related: [{ url: "c" }, { url: "b" }],
  });
  expect(safeMerge(record, null)).toEqual(untouched);
  // Compared with a deep clone, so that a write into the nested list would show as well.
  expect(record).toEqual(untouched);
});
