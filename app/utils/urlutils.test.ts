/*
 * Checks the helpers that build, cut, decode and compare addresses, mostly as tables of input and
 * expected result. The helpers take their hosts and facet names from one shared test config. Those
 * that read the page get a stubbed `location`, window size or environment first, so each such test
 * sets the scene before it calls them.
 */
import { getCategoryUrlFromCategoriesMapping } from "@app/selectors/categoryUrl";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { beautifyUrlStrings } from "./beautifyUrlStrings";
import {
  getCategoryDataFromMatch,
  getRawCategoryCode,
  isValidCategory,
  isValidGeoLocation,
  splitCategoryUrl,
} from "./categoryUrls";
import { decodeQrUrl } from "./decodeQrUrl";
import { getSiteCacheEncodedUrls, isNewUrl, openLink, parseUrlQuery, sanitize, urlMerge } from "./linkutils";
import {
  adjustProtocol,
  createDatasheetUrl,
  createImageUrl,
  createVideoPoster,
  createVideoUrl,
  getCurrentHash,
  getCurrentPathArray,
  getRelativePath,
  isCheckoutPage,
  removeHashAndQueryParams,
  replaceQueryParam,
} from "./urlutils";

/**
 * The expected texts below repeat these values: the media hosts open the image and video
 * addresses, and the facet names and the radius of 100 decide which path segments count.
 */
const config = testConfig({
  baseImageUrl: "https://media.test/i/",
  baseVideoUrl: "https://media.test/v/",
  desktopBaseUrl: "https://www.shop.test",
  defaultImageProtocolPrefix: "https:",
  appName: "shop-native",
  categoryFacet: "kategorien",
  categorySuffixFacet: "categories",
  parentCategoryFacet: "parentcategories",
  geoFacet: "geo",
  schnaeppchenSearchRadius: 100,
});

/**
 * A `URL` offers the `hash`, `pathname` and `href` that the route helpers read, and needs a whole
 * address, `file:` included.
 */
const standAt = (address: string) => vi.stubGlobal("location", new URL(address));

describe("image addresses", () => {
  // 375 CSS pixels at a ratio of 2 make 750 device pixels, the widest image these cases may ask
  // for.
  beforeEach(() => {
    vi.stubGlobal("innerWidth", 375);
    vi.stubGlobal("devicePixelRatio", 2);
  });

  // Takes the last source, the wanted format that follows WebP. A result that is no list, such as
  // null, passes through unchanged.
  const lastUrl = (...parameters: Parameters<typeof createImageUrl>) => {
    const sources = createImageUrl(...parameters);
    return Array.isArray(sources) ? sources.at(-1)?.url : sources;
  };

  it("offers WebP before the wanted format", () => {
    // Sizes are doubled for the pixel ratio: 300 × 200 becomes `w=600&h=400`.
    const base = "https://media.test/i/abc123?qlt=80&strip=true&bg=white&w=600&h=400&fmt=";
    expect(createImageUrl(config, { hashCode: "abc123" }, { width: 300, height: 200 })).toEqual([
      { format: "webp", url: `${base}webp` },
      { format: "jpg", url: `${base}jpg` },
    ]);
  });

  // A width of 500 would need 1000 device pixels, so it is cut to 750 and the height is left out.
  // A height of 100 becomes 200, while `disableRatio` keeps a width of 100 as it is.
  it.each([
    [
      "is never wider than the window",
      { cdnFilename: "k9", seoText: "sofa-grau", fileExtension: "jpg" },
      { width: 500, height: 900 },
      "https://media.test/i/k9/sofa-grau.jpg?qlt=80&strip=true&bg=white&w=750&fmt=jpg",
    ],
    [
      "cuts the margins of a PDF",
      { fileName: "manual.PDF" },
      { height: 100 },
      "https://media.test/i/manual.PDF?qlt=80&strip=true&bg=white&h=200&fmt=jpg&pecrop=50,50,50,50",
    ],
    [
      "keeps the query of a whole address",
      { url: "//cdn.test/x?v=1" },
      { width: 100 },
      "//cdn.test/x?v=1&qlt=80&strip=true&bg=white&w=200&fmt=jpg",
    ],
    [
      "takes a text in the wanted format",
      "https://host.test/i/a/pic.png?v=3",
      { width: 100, disableRatio: true },
      "https://host.test/i/a/pic.jpg?qlt=80&strip=true&bg=white&w=100&fmt=jpg",
    ],
    [
      "takes a file of the shop's server as it is",
      { mediaProvider: "HYBRIS", url: "/x.jpg" },
      {},
      "https://www.shop.test/x.jpg",
    ],
    ["needs a file", { altText: "Sofa" }, {}, null],
  ] as const)("%s", (_, image, options, url) => {
    expect(lastUrl(config, image, options)).toBe(url);
  });

  it("asks for lower quality on a slow connection, also where a caller has a wish", () => {
    // Both qualities drop by 20: the default from 80 to 60, the caller's from 50 to 30.
    setEnvironment({ networkEffectiveType: "3g" });
    expect(lastUrl(config, { hashCode: "a" })).toContain("?qlt=60&");
    expect(lastUrl(config, { hashCode: "a" }, { quality: 50 })).toContain("?qlt=30&");
  });

  it("stays within what the image service makes", () => {
    vi.stubGlobal("innerWidth", 5000);
    // Stubbing `innerWidth` fires no event by itself, so code that listens for a new window size
    // has to be told.
    window.dispatchEvent(new Event("resize"));
    // Doubled, the size is 6000 × 9000. The height is limited to 8000 and the width shrinks in
    // proportion: 6000 × 8000 / 9000 = 5333.
    expect(lastUrl(config, { hashCode: "a" }, { width: 3000, height: 4500 })).toContain("w=5333&h=8000");
  });

  it("repeats the server's size in the first render that takes over its markup", () => {
    setEnvironment({ initialSSRClientRender: true });
    // No size is asked for here, yet the address must carry a width of 750.
    expect(lastUrl(config, { hashCode: "a" })).toContain("&w=750&");
  });

  it("gives protocol-relative images a protocol in the phone app", () => {
    // On a page loaded from a file, `//cdn.test` would resolve to a `file:` address.
    setEnvironment({ isNative: true });
    expect(lastUrl(config, "//cdn.test/x.jpg")).toMatch(/^https:\/\/cdn\.test\/x\.jpg\?/);
  });

  it("names videos, their posters and data sheets", () => {
    expect(createVideoUrl(config, "v1")).toBe("https://media.test/v/v1/mp4_480p");
    expect(createVideoPoster(config, { hashCode: "v1" }, { width: 300 })).toBe(
      "https://media.test/v/v1.jpg?qlt=80&w=600",
    );
    expect(createDatasheetUrl(config, { dataSheetUrl: "/d.pdf" })).toBe("https://www.shop.test/d.pdf");
  });
});

// The parameters are address, name, value and an optional new name. A null value renames and keeps
// the old value, or changes nothing where the name is absent. Names match in any case, an empty
// value leaves the address alone, and `$&` must arrive literally although `String.replace` gives
// it a meaning.
it.each<[Parameters<typeof replaceQueryParam>, string]>([
  [["/s?x=1&s=sofa", "s", null, "fh_search"], "/s?x=1&fh_search=sofa"],
  [["/s?x=1", "s", null, "fh_search"], "/s?x=1"],
  [["/s?X=1#top", "x", "$&"], "/s?x=$&#top"],
  [["/p", "x", "1"], "/p?x=1"],
  [["/p?y=1", "x", 2], "/p?y=1&x=2"],
  [["/p?x=1", "x", ""], "/p?x=1"],
])("replaces the query parameter of %j", (parameters, url) => {
  expect(replaceQueryParam(...parameters)).toBe(url);
});

// Exactly one slash stands at the joint, none before a query, and none is added to an empty base.
it.each([
  ["a/", "/b", "a/b"],
  ["a/", "?q=1", "a?q=1"],
  ["a", "b", "a/b"],
  ["", "b", "b"],
])("merges %j and %j", (base, path, url) => {
  expect(urlMerge(base, path)).toBe(url);
});

it("reads queries, decoded only when asked", () => {
  // The last of two equal names wins, and only the first equals sign separates name from value.
  expect(parseUrlQuery("?a=1%202&b=x=y&a=3%25&c")).toEqual({ a: "3%25", b: "x=y", c: undefined });
  expect(parseUrlQuery("?a=1%202", "a", true)).toBe("1 2");
  expect(parseUrlQuery("?flag", "flag", true)).toBeTruthy();
  // `decodeURIComponent` throws on a lone percent sign, so such a value comes back raw, and the
  // broken `p` beside it must not disturb `q`.
  expect(parseUrlQuery("?q=100%&p=%E0%A4%A", "q", true)).toBe("100%");
  expect(parseUrlQuery(undefined)).toBeNull();
});

it("cuts and corrects addresses", () => {
  expect(removeHashAndQueryParams("/a?b=1#c")).toBe("/a");
  expect(adjustProtocol("file://www.shop.test", "https")).toBe("https://www.shop.test");
  // Left with two slashes, the result would lead to another host.
  expect(getRelativePath("///other.test")).toBe("/other.test");
  // A further segment makes an address new; another name before the same code C1 does not.
  expect(isNewUrl("sofas-C1/x", "https://www.shop.test/sofas-C1?a=1")).toBe(true);
  expect(isNewUrl("/sofas-C1", "/couches-C1")).toBe(false);
});

// `btoa` throws on letters beyond Latin-1, so the path is percent-encoded first. The `%20` already
// in it must not turn into `%2520`.
it("encodes paths with any letters for the site cache", () => {
  const [plain, accented] = getSiteCacheEncodedUrls(["/m/de/v1", "/stolice-č%20ü"]);
  expect(plain).toBe(btoa("/m/de/v1"));
  expect(atob(accented ?? "")).toBe("/stolice-%C4%8D%20%C3%BC");
});

describe("the current route", () => {
  // A hash wins over the path and loses its `#/!`. Without one, the app's name or the leading
  // slash is cut from the path.
  it.each([
    ["https://m.shop.test/#/!a/b", "a/b"],
    ["https://m.shop.test/shop-native/x", "x"],
    ["https://m.shop.test/c/agb?x=1", "c/agb"],
  ])("of %s is %s", (address, route) => {
    standAt(address);
    expect(getCurrentHash(config)).toBe(route);
  });

  it("comes apart into query and segments", () => {
    // The query sits inside the hash here, so `location.search` would be empty. Its values stay
    // encoded.
    standAt("file:///index.html#/p/123?s=a%20b&x=1=2");
    expect(getCurrentPathArray(config)).toEqual([{ s: "a%20b", x: "1=2" }, "p", "123"]);
  });

  it("names the screens of the checkout", () => {
    standAt("https://m.shop.test/checkout/summary");
    expect(isCheckoutPage()).toBe(true);
    standAt("https://m.shop.test/checkout/cart");
    expect(isCheckoutPage()).toBe(false);
  });

  it("needs corrected addresses only on a page that is a file", () => {
    expect(sanitize(" //cdn.test/x ")).toBe(" //cdn.test/x ");
    standAt("file:///index.html");
    // Only texts that start with a slash after trimming are corrected; ` x ` keeps its spaces.
    expect([" //cdn.test/x ", " /x ", " x "].map(sanitize)).toEqual(["https://cdn.test/x", "/x", " x "]);
  });
});

describe("categories in paths", () => {
  // The code may stand before or after a facet name, or after any other name. A doubled hyphen
  // inside it becomes a single one, and `rest` keeps a leading slash but no leading hyphen.
  it.each([
    ["/kategorien-C1C2", "C1C2", ""],
    ["/kategorien-C1-C12-C123/x", "C1-C12-C123", "/x"],
    ["/C1C2-v_parentcategories/x", "C1C2", "/x"],
    ["sofas-C1C2-categories", "C1C2", ""],
    ["/C1--C12-categories-geo", "C1-C12", "geo"],
    ["/sofas-C7/x", "C7", "/x"],
  ])("%s", (path, categoryCode, rest) => {
    expect(splitCategoryUrl(config, path)).toEqual({ categoryCode, rest });
  });

  it("finds none, also in a path made to take for ever", () => {
    expect(splitCategoryUrl(config, "/sofas")).toBeNull();
    // A pattern with nested repetition could try a huge number of ways to split these 4000
    // characters before giving up.
    expect(splitCategoryUrl(config, `/${"C1".repeat(2000)}-x`)).toBeNull();
  });

  it("tells category segments and bare codes", () => {
    expect(
      ["kategorien-C1", "C1-categories", "sofas", ""].map((value) => isValidCategory(config, value)),
    ).toEqual([true, true, false, false]);
    expect(getRawCategoryCode(config, "C1")).toBe("C1");
    expect(getRawCategoryCode(config, "C1-categories")).toBe("C1");
  });

  it("finds the address of a category in the tree", () => {
    const mapping = { C1: { code: "C1", restSeoDTO: { url: "https://www.shop.test/sofas-C1?x=1" } } };
    // The code is found in any case, and host and query are cut from the stored address. An
    // unknown code gives null, a missing tree undefined.
    expect(getCategoryUrlFromCategoriesMapping(config, "c1-categories", mapping)).toBe("/sofas-C1");
    expect(getCategoryUrlFromCategoriesMapping(config, "C2", mapping)).toBeNull();
    expect(getCategoryUrlFromCategoriesMapping(config, "C1")).toBeUndefined();
  });

  it("reads the listing's data from its route", () => {
    const match = { url: "/sofas-C1/blau?page=2", params: { category: "sofas-C1", facets: "blau" } };
    // The category is rewritten to code plus suffix, and the query starts with `&` so that it can
    // be appended to another.
    expect(getCategoryDataFromMatch(config, match)).toEqual({
      category: "C1-categories",
      categoryCode: "C1",
      facets: "blau",
      params: "&page=2",
    });
  });

  it("knows the facet of a place", () => {
    // The third number must equal the configured radius of 100, so 50 fails. The part after it may
    // hold a space or be empty.
    expect(isValidGeoLocation(config, "48.21-16.37-100-1-GEO")).toBe(true);
    expect(isValidGeoLocation(config, "18.06-59.33-100-111 20-geo")).toBe(true);
    expect(isValidGeoLocation(config, "18.06-59.33-100--geo")).toBe(true);
    expect(isValidGeoLocation(config, "48.21-16.37-50-1-geo")).toBe(false);
  });
});

// Umlauts become two letters, tags vanish and parentheses turn into underscores. `Đ` has no
// Unicode decomposition, so stripping accents alone would not make it a `d`.
it.each([
  ["Ecksofa, Grün & Weiß", "ecksofa-gruen-weiss"],
  ["Sofa (grau)", "sofa-_grau_"],
  ["Küche <b>Nova</b> 3", "kueche-nova-3"],
  ["Stol Đakovo – hrastov", "stol-dakovo-hrastov"],
])("makes a path segment of %s", (name, segment) => {
  expect(beautifyUrlStrings(name)).toBe(segment);
});

// The segments after `qr` are read in order and a gap ends the reading: without a code, the
// variant 01 is dropped too.
it.each([
  [
    "https://m.shop.test/QR/AT/123/4567/01/99",
    { area: "AT", store: "123", code: "4567", variant: "01", statisticCode: "99" },
  ],
  ["https://m.shop.test/qr/AT/123//01", { area: "AT", store: "123" }],
  ["https://m.shop.test/products/product/4711", { code: "4711" }],
  ["4711", {}],
])("reads the code %s", (text, link) => {
  expect(decodeQrUrl(text)).toEqual(link);
});

it("leaves the page for a messenger, never for a script", () => {
  // A plain object only records what is assigned to `href`; a real location would try to navigate.
  const page = { href: "https://m.shop.test/p/1" };
  vi.stubGlobal("location", page);
  openLink("javascript:alert(1)");
  expect(page.href).toBe("https://m.shop.test/p/1");
  openLink("whatsapp://send?text=x");
  expect(page.href).toBe("whatsapp://send?text=x");
});
