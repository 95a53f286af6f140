/*
 * Fixes which addresses a path pattern takes and what it reads from them. Two tables cover exact
 * matches and refusals, and the tests after them cover matches of a mere beginning and addresses
 * that can't be decoded.
 */
import { expect, it } from "vitest";
import { matchPath } from "./matchPath";

/**
 * Takes digits alone, or any text that ends in a hyphen and digits: "123" and "sofa-blue-123", but
 * not "sofa".
 */
const PRODUCT = "/p/:productUrlParam(.*-\\d+|\\d+)";
/**
 * The category needs a hyphen, a "c" and a digit, as in "sofas-C12". The facets may hold slashes,
 * so "color-v_red/a" stays one value.
 */
const LISTING = "/:category(.*-[cC][0-9][cC0-9]*)/:facets(.*)?";

// Groups without a name are numbered from 0. The url keeps the case and the closing slash of the
// address.
it.each([
  ["/cart", "/cart/", "/cart/", {}],
  ["/cart", "/CART", "/CART", {}],
  ["/(c|c/content|cmspage)", "/c/content", "/c/content", { 0: "c/content" }],
  ["/(kategorien|kategorien/|categories)", "/kategorien/", "/kategorien/", { 0: "kategorien" }],
  ["/monthlyoffers/:offerKey?", "/monthlyoffers", "/monthlyoffers", {}],
  [PRODUCT, "/p/sofa-blue-123", "/p/sofa-blue-123", { productUrlParam: "sofa-blue-123" }],
  [PRODUCT, "/p/123", "/p/123", { productUrlParam: "123" }],
  [
    LISTING,
    "/sofas-C12/color-v_red/a",
    "/sofas-C12/color-v_red/a",
    { category: "sofas-C12", facets: "color-v_red/a" },
  ],
  [LISTING, "/sofas-C12", "/sofas-C12", { category: "sofas-C12" }],
  ["/p/facets(/.*)?", "/p/facets/color/x", "/p/facets/color/x", { 0: "/color/x" }],
  ["/p/facets(/.*)?", "/p/facets", "/p/facets", {}],
  [
    "/schnaeppchenlisting/:category/*",
    "/schnaeppchenlisting/sofas/a/b",
    "/schnaeppchenlisting/sofas/a/b",
    { category: "sofas", 0: "a/b" },
  ],
  ["*", "/any/thing", "/any/thing", { 0: "/any/thing" }],
])("%s takes %s", (path, pathname, url, params) => {
  // `toEqual` ignores undefined values, so `{}` also fits an optional parameter that is present
  // but undefined.
  expect(matchPath(pathname, { path, exact: true })).toEqual({ path, url, params, isExact: true });
});

it.each([
  [PRODUCT, "/p/sofa"],
  [LISTING, "/sofas"],
  ["/account", "/account/addresses"],
  ["/productlisting/facets/*", "/productlisting/facets"],
])("%s leaves %s to others", (path, pathname) => {
  expect(matchPath(pathname, { path, exact: true })).toBeNull();
});

it("takes the beginning of a path up to a slash unless the match must be exact", () => {
  expect(matchPath("/account/addresses", { path: "/account" })).toMatchObject({
    url: "/account",
    isExact: false,
  });
  // The next character after "/account" is "i", not a slash, so this is another page.
  expect(matchPath("/accounting", { path: "/account" })).toBeNull();
  expect(matchPath("/cart", { path: "/" })).toMatchObject({ url: "/", isExact: false });
});

it("gives a malformed address to nobody but the not-found screen", () => {
  // The last escape lacks a digit and can't be decoded. The result is no match, not an error.
  expect(matchPath("/c/%E0%A4%A", { path: "/c/:code" })).toBeNull();
  expect(matchPath("/c/%E0%A4%A", { path: "/" })).not.toBeNull();
  // The star covers the malformed part too, yet it still matches, unlike the named parameter.
  expect(matchPath("/c/%E0%A4%A", { path: "/*" })).not.toBeNull();
});
