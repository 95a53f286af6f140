/*
 * Turns link records, queries and media records into addresses and compares the whole strings, so
 * the order of query parts counts as well. The link records run through the same function twice,
 * first in the mobile environment and then on the desktop.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { createImageUrl } from "./createImageUrl";
import { createNewUrlQueryString, parseUrlQuery } from "./queryStrings";
import { getRedirectUrl } from "./url";

it("leads a link record to its page, in the mobile shop and on the desktop", () => {
  const targets = [
    { pageCode: "agb", url: "/x" },
    { categoryCode: "C1", productCode: "P9" },
    { productCode: "P9" },
    { url: "x//y" },
    { url: "https://x.test//y" },
    {},
  ];
  expect(targets.map(getRedirectUrl)).toEqual([
    "/c/agb",
    "/categories/C1",
    "/p/P9",
    "/x/y",
    "https://x.test//y",
    "",
  ]);
  // From here on the content page gets its desktop path, and x//y keeps the double slash that the
  // mobile shop had turned into /x/y.
  setEnvironment({ isMobile: false });
  expect(targets.map(getRedirectUrl)).toEqual([
    "/cms/page/agb",
    "/categories/C1",
    "/p/P9",
    "x//y",
    "https://x.test//y",
    "",
  ]);
});

// An empty value or 0 drops its key: in the third row orders goes, and currentPage=1 joins at the
// end, since the query had no page to overwrite.
it.each([
  ["?currentPage=3", "orders", "all", "currentPage=1&orders=all"],
  ["?currentPage=3", "currentPage", "2", "currentPage=2"],
  ["?a=%C3%BC&orders=all", "orders", "", "a=%C3%BC&currentPage=1"],
  ["?a=1&currentPage=1", "currentPage", 0, "a=1"],
])("changes the query %s by %s = %j", (search, key, value, query) => {
  expect(createNewUrlQueryString({ search }, key, value)).toBe(query);
});

it("reads decoded queries", () => {
  expect(parseUrlQuery("?a=1%202&b=3")).toEqual({ a: "1 2", b: "3" });
  expect(parseUrlQuery(undefined, "a")).toBeUndefined();
});

it.each([
  [{ filename: "f1" }, 240, undefined, "https://media.test/i/f1?w=240&sm=MC"],
  [{ cdnFilename: "k9", seoText: "sofa", fileExtension: "jpg" }, 0, 0, "https://media.test/i/k9/sofa.jpg?"],
  [{ mediaProvider: "HYBRIS", url: "/x.jpg" }, 240, 0, "https://www.shop.test/x.jpg"],
  [{}, 240, 0, ""],
] as const)("names the image of %j", (media, width, height, url) => {
  const config = testConfig({
    baseImageUrl: "https://media.test/i/",
    desktopBaseUrl: "https://www.shop.test",
  });
  expect(createImageUrl(config, media, width, height)).toBe(url);
});
