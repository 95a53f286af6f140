/*
 * Checks how the slots of a page become rows and which components are left out, mostly by
 * comparing ids row by row. The configured grid is two columns wide, and each test starts outside
 * the phone app, which the last one then switches on.
 */
import type { CmsComponent, CmsPageData } from "@core/cms/types";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, expect, it } from "vitest";
import { findStickyFooter, layoutPage } from "./layoutPage";

const config = testConfig({
  baseImageUrl: "https://img.test/",
  cms: {
    maxGridWidth: 2,
    dudezIvozu: "videos",
    stickyfooter: "bar",
    slotOrder: { landingpage02: ["headerbanner", "right"] },
  },
  productcellContainer: { recentlyViewedProducts: { enabled: true } },
});

beforeEach(() => setEnvironment({ isNative: false }));

const image = (uid: string, columns?: number): CmsComponent => ({
  className: "RESTCmsImageComponentDTO",
  uid,
  columns,
});

/** The ids of the components, row by row. */
function rowsOf(page: Partial<CmsPageData>, isFrontpage = false, shop = config) {
  const rows = layoutPage(shop, { code: "page", ...page }, isFrontpage);
  return rows.map(({ columns }) => columns.map(({ component }) => component.uid).join(" "));
}

it("fills rows of two columns, slot by slot", () => {
  const slots = [
    {
      position: "right",
      components: [
        image("a", 1),
        { className: "constructor", uid: "unknown", columns: 2 },
        image("b", 1),
        image("c"),
        image("d", 1),
        image("e", 3),
      ],
    },
    { position: "headerbanner", components: [image("f", 1)] },
  ];
  // The slot order puts "f" first, and it stays alone because a row ends with its slot. The
  // unknown component is dropped before rows are formed, so "b" still fits beside "a". Without a
  // column count "c" takes the full width, and "e" is too wide for the one column left beside "d".
  expect(rowsOf({ templateCode: "landingpage02", contentSlots: slots })).toEqual(["f", "a b", "c", "d", "e"]);
  // Every plain object inherits a "toString", but only the order's own keys count, so the slots
  // stay as they were given.
  expect(rowsOf({ templateCode: "toString", contentSlots: slots })[0]).toBe("a b");
  expect(rowsOf({})).toEqual([]);
});

it("leaves out what the brand or the page does not show", () => {
  const components = [
    { className: "RESTCmsFredhopperCampaignComponentDTO", uid: "campaign" },
    { className: "RESTCmsYoutubeComponentDTO", uid: "video" },
    ...["ASYNC", "RECENTLY_VIEWED", "PEERIUS", "OTHER", undefined].map((productProvider) => ({
      className: "RESTCmsProductCellContainerDTO",
      productProvider,
      uid: productProvider,
    })),
    {
      className: "RESTCmsSliderItemComponentDTO",
      media: { className: "RESTCmsYoutubeComponentDTO" },
      uid: "slide",
    },
  ];
  const cells = ["ASYNC", "RECENTLY_VIEWED", "PEERIUS"];
  const contentSlots = [{ components }];
  // The campaign gives way to the product cells on the same page, the slide is dropped for the
  // video in it, and cells from other providers or from none are left out.
  expect(rowsOf({ contentSlots })).toEqual(cells);
  // For this brand the video appears only on the page whose code is configured for videos; the
  // next line shows that another brand has no such limit.
  expect(rowsOf({ code: "videos", contentSlots })).toEqual(["video", ...cells]);
  expect(rowsOf({ contentSlots }, false, { ...config, isVok: false })).toEqual(["video", ...cells]);
  expect(rowsOf({ contentSlots: [{ components: components.slice(0, 1) }] })).toEqual(["campaign"]);
});

it("keeps the phone app's menu bar out of the start page", () => {
  const bar = { ...image("bar"), code: "bar", media: { hashCode: "bar" }, htmlImageMap: "<area>" };
  const page = { code: "start", contentSlots: [{ components: [image("a"), bar] }] };
  // Outside the phone app the bar is an ordinary component, even on the start page.
  expect(rowsOf(page, true)).toEqual(["a", "bar"]);
  expect(findStickyFooter(config, page)).toBeUndefined();

  setEnvironment({ isNative: true });
  expect(rowsOf(page, true)).toEqual(["a"]);
  // Only the start page gives up the bar. The search for it below doesn't ask which page it is
  // given, so that choice is the caller's.
  expect(rowsOf(page)).toEqual(["a", "bar"]);
  expect(findStickyFooter(config, page)?.component).toBe(bar);
  // A bar without a picture is not offered, even though its code and its links are right.
  const withoutPicture = { ...page, contentSlots: [{ components: [{ ...bar, media: undefined }] }] };
  expect(findStickyFooter(config, withoutPicture)).toBeUndefined();
});
