/*
 * Checks where a content link leads, in which order a page's slots come out, and which product
 * data a page asks for beyond itself. Configuration is handed in with each call, but the recently
 * viewed codes go through localStorage: one test writes them there and the code under test reads
 * them back.
 */
import type { CmsComponent, CmsLink, CmsProductCellContainer } from "@core/cms/types";
import { testConfig } from "@core/testing/testConfig";
import { afterEach, expect, it } from "vitest";
import { getProductCellContentFromCmsPage, getRedirectUrl, sortContentSlots } from "./cmsutils";
import { addRecentlyViewedProduct, getRecentlyViewedProducts } from "./recentlyViewedProducts";

// Codes stored by one test would otherwise still be there for the next.
afterEach(() => localStorage.clear());

// The first rows carry several codes at once and so fix the precedence: page, category, product,
// then the written url. An empty link ends at the start page.
it.each<[CmsLink, string]>([
  [{ pageCode: "agb", categoryCode: "C1", productCode: "1", url: "/x" }, "/c/agb"],
  [{ categoryCode: "C1", productCode: "1" }, "/categories/C1"],
  [{ productCode: "1", url: "/x" }, "/p/1"],
  [{ url: "subsidiaries//map" }, "/subsidiaries/map"],
  [{ url: "https://jobs.test/a//b" }, "https://jobs.test/a//b"],
  [{ url: "//magazine.test/home" }, "https://magazine.test/home"],
  [{ url: "tel:+431234" }, "tel:+431234"],
  [{}, "/"],
])("finds where the link %j leads", (link, target) => {
  expect(getRedirectUrl(testConfig(), link)).toBe(target);
});

it("puts slots into the order of their template, unnamed ones first", () => {
  const slots = ["right", "elsewhere", "headerbanner"].map((position) => ({ position }));
  const sorted = sortContentSlots(slots, ["headerbanner", "right"]);
  expect(sorted?.map(({ position }) => position)).toEqual(["elsewhere", "headerbanner", "right"]);
});

it("finds the products that a page needs, but none inside containers", () => {
  const config = testConfig({ productcellContainer: { recentlyViewedProducts: { maxStored: 2 } } });
  // Seeing 1 again moves it to the front instead of listing it twice. With room for two, 3 then
  // pushes out 2, which leaves 3 and 1.
  for (const code of ["1", "2", "1", "3"]) addRecentlyViewedProduct(config, code);
  expect(getRecentlyViewedProducts()).toEqual(["3", "1"]);

  const cell = (fields: CmsProductCellContainer): CmsComponent => ({
    className: "RESTCmsProductCellContainerDTO",
    ...fields,
  });
  const page = (components: CmsComponent[]) => ({ code: "page", contentSlots: [{ components }] });
  const cells = [
    cell({ productProvider: "ASYNC", campaign: "A", maxShown: 4 }),
    cell({ productProvider: "PEERIUS", campaign: "home" }),
    cell({ productProvider: "ASYNC", campaign: "B" }),
    cell({ productProvider: "RECENTLY_VIEWED" }),
  ];
  expect(getProductCellContentFromCmsPage(page(cells))).toEqual({
    productCellCampaigns: [{ campaignId: "A", maxShown: 4 }, { campaignId: "B" }],
    recentlyViewedProducts: ["3", "1"],
  });
  // The same cells one level deeper are not found. The page does have slots, so the result is an
  // empty object and not null.
  expect(getProductCellContentFromCmsPage(page([{ components: cells }]))).toEqual({});
});
