/*
 * Checks that the cache lists paths without duplicates and returns to its fixed ones when cleared.
 */
import { expect, it } from "vitest";
import { Cache } from "./Cache";
import { testConfig } from "./testing/testConfig";

it("names every path once and forgets a screen's paths when it is left", () => {
  const cache = new Cache(
    testConfig({ countryCode: "at", baseSite: "at", cms: { navigationroot: "_root" } }),
  );
  const fixed = cache.getSiteCacheUrls();
  // Eight paths belong to every screen; the current page's path is the ninth.
  expect(fixed).toHaveLength(9);
  expect(fixed).toContain("/m/mobile/at/v1/navigation/cms?id=at_root");
  expect(fixed.at(-1)).toBe(window.location.pathname);

  for (const path of ["/a", "/b", "/a"]) cache.addSiteCacheUrl(path);
  // The second `/a` vanishes and the first keeps its place.
  expect(cache.getSiteCacheUrls()).toEqual([...fixed, "/a", "/b"]);
  cache.clearSiteCacheUrls();
  expect(cache.getSiteCacheUrls()).toEqual(fixed);
});
