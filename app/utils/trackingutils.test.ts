/*
 * Sends page views and errors through the tracking functions and compares what reaches two fake
 * queues of the tag gateway. Both queues write into one shared list, so the order across them can
 * be checked as well. That list, the queues, the timers and the ready flag are set up anew before
 * each test, because the code under test reads them as globals. The last tests call the helpers
 * for paths, prices, cart events and categories directly.
 */
import type { Config } from "@core/configuration/configuration";
import type { Locale } from "@core/locale/locale";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import type { TrackingData } from "@core/tracking/types";
import type { TrackingCommand } from "@core/utils/tagGateway";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { formatPrice, getCategoriesTrackingData, getTrackingCartEventsPayload } from "./productTracking";
import { buildIframeRootUrl, buildPath } from "./trackingUrls";
import { getScopeFromMessageCode, trackError, trackingDataChanged } from "./trackingutils";

/**
 * Returns the code in brackets, so that an expected text shows which message was asked for.
 */
const locale = { getMessage: (code: string) => `[${code}]` } as Locale;
const settings = {
  baseUrl: "https://api.test",
  tracking: { brand: "Dornvale", country: "Austria", siteId: "" },
};
/**
 * The feature has to be on, or the page view and error functions return before they write
 * anything.
 */
const config = testConfig(settings, ["tracking"]);

/** Both queues in the order in which they were written. */
let written: [queue: string, record: unknown][];
/**
 * Looks up the list at each push and not when the queue is made, so it writes into the one that
 * the current test reads.
 */
const queue = (name: string) => ({ push: (record: unknown) => written.push([name, record]) });

beforeEach(() => {
  // The closing "submit" is sent from a timeout, which reportPage runs at once.
  vi.useFakeTimers();
  written = [];
  vi.stubGlobal("edWrapper", queue("edWrapper"));
  vi.stubGlobal("_trackgate", queue("_trackgate"));
  // Errors are dropped while this is false, and one test below clears it.
  globalThis.vokCore.isReady = true;
});

function reportPage(data: TrackingData, command?: TrackingCommand, on: Config = config, skipSubmit = false) {
  trackingDataChanged(on, locale, data, null, command, skipSubmit);
  vi.runAllTimers();
}

/**
 * The levels default to empty texts: without a product name, a missing level equals the missing
 * name and is blanked like it.
 */
const pageView = (levels: object) => [
  "_trackgate",
  {
    track: "pageview",
    pagegroup: { 1: "", 2: "", 3: "", 4: "", 7: "web", 9: "Dornvale", 10: "Austria", ...levels },
  },
];

describe("a page view", () => {
  it("sends its levels without the product's name", () => {
    // The third level equals the product's name and becomes empty. The fourth is undefined, which
    // differs from "Linea", and so stays undefined.
    reportPage({ level1: "Sofas", level2: "Ecksofas", level3: "Linea", productName: "Linea" });
    expect(written).toEqual([
      pageView({ 1: "Sofas", 2: "Ecksofas", 4: undefined }),
      ["_trackgate", "submit"],
    ]);
  });

  it("closes its batch where its commands went", () => {
    // The store in the initial state adds a command of its own after the page view. As commands
    // went to edWrapper, "submit" goes there too, wrapped in a list; the test above has it as a
    // bare text in the other queue.
    const withStore = testConfig({ ...settings, initialState: { subsidiary: "W1" } }, ["tracking"]);
    reportPage({ title: "Sofa" }, ["trackProductView", "1"], withStore);
    expect(written).toEqual([
      ["edWrapper", ["trackProductView", "1"]],
      pageView({}),
      ["edWrapper", ["trackSessionVar", "filiale", "W1"]],
      ["edWrapper", ["submit"]],
    ]);
  });

  // Even with all timers run, no "submit" follows.
  it("leaves the closing to a caller who sends more", () => {
    reportPage({ title: "Thank you" }, undefined, config, true);
    expect(written).toEqual([pageView({})]);
  });

  it("is not sent while tracking is off or the gateway is missing", () => {
    reportPage({ title: "Sofa" }, undefined, testConfig(settings));
    // The queue for page views is still there, but trackingDataChanged stops as soon as edWrapper
    // is missing.
    vi.stubGlobal("edWrapper", undefined);
    reportPage({ title: "Sofa" });
    expect(written).toEqual([]);
  });

  it("names the screen of the phone app and goes to the frame, once there is one", () => {
    // The native app looks for its gateway in a frame. Until the document has one, records are
    // dropped and not kept for later.
    setEnvironment({ isNative: true });
    reportPage({ title: "Sofa" });
    expect(written).toEqual([]);

    const frame = document.createElement("iframe");
    const gateway = { edWrapper: queue("frame edWrapper"), _trackgate: queue("frame") };
    // Defined on the element itself, so that its window is the object with the two fake queues.
    Object.defineProperty(frame, "contentDocument", { value: { defaultView: gateway } });
    vi.spyOn(document, "getElementById").mockReturnValue(frame);
    // The route stands in the hash. The allowed "product" has to move into the path, while "token"
    // stays in the query and loses its value.
    window.location.hash = "#/account/resetPassword?token=secret&product=7";
    reportPage({ title: "Sofa", allowedPathElements: ["product"] });
    // Reset before the expectations, so that a failing one doesn't leave the route to the next
    // test.
    window.location.hash = "";

    const { origin } = window.location;
    expect(written[0]).toEqual([
      "frame",
      expect.objectContaining({ vurl: `${origin}/account/resetPassword/-product/7?token=` }),
    ]);
  });
});

// The first error has no source and is written with an empty one; the second comes after the flag
// is cleared and must leave no record.
it("reports errors only once the shop is ready, with empty texts for what is missing", () => {
  trackError(config, { message: "Out of order" });
  globalThis.vokCore.isReady = false;
  trackError(config, { message: "Too early", source: "page" });
  expect(written).toEqual([["_trackgate", { track: "error", message: "Out of order", source: "" }]]);
});

// The ten digits keep only their last three, and the eight digits of the product number stay
// whole.
it("masks a card's number that an error repeats, and no product's", () => {
  trackError(config, { message: "Card 1234567890 does not lower the price of 21010102" });
  expect(written).toMatchObject([
    ["_trackgate", { message: "Card *******890 does not lower the price of 21010102" }],
  ]);
});

// Parameters are sorted by name, so "b" before "a" comes out as "a=1&b=%C3%A4". Without segments
// the path starts with the first element, and without anything it is empty.
it.each([
  [[{ sort: "new", q: "sofa" }, "search"], ["q"], "search/-q/sofa?sort=new"],
  [[{ b: "ä", a: "1" }, "p", "7"], [], "p/7?a=1&b=%C3%A4"],
  [[{ q: "sofa" }], ["q"], "-q/sofa"],
  [[{}], undefined, ""],
] as const)("writes %o as a virtual path", (pathArray, allowedNames, expected) => {
  // Copied because the table is read-only and buildPath takes lists that can be changed.
  expect(buildPath([...pathArray], allowedNames && [...allowedNames])).toBe(expected);
});

it.each([
  ["https://www.shop.test/", "https://m.shop.test"],
  ["http://d.shop.test:80//", "http://m.d.shop.test:80"],
])("finds the mobile host of %s", (desktop, mobile) => {
  expect(buildIframeRootUrl(desktop)).toBe(mobile);
});

// A missing price is passed through as it came and not written as "0.00".
it.each([
  ["7.5", "7.50"],
  [12, "12.00"],
  [null, null],
  [undefined, undefined],
])("writes the price %s as %s", (value, expected) => {
  expect(formatPrice(value)).toBe(expected);
});

it("builds the event of a product in the cart, but none without a price", () => {
  const product = { code: "1", name: "Linea", trackingInfo: { categoryNames: ["Sofas"] } };
  const priced = { ...product, price: { current: 99, showPrice: true } };
  expect(getTrackingCartEventsPayload(product, 2, "trackAddToCart")).toBeNull();
  expect(getTrackingCartEventsPayload(priced, 2, "trackAddToCart")?.data).toEqual([
    "trackAddToCart",
    "1",
    "Sofas",
    "Linea",
    2,
    "99.00",
  ]);
  // Skips the event, code, category and name. The amount and price of the package replace 2 and
  // "99.00", and this price stays an unformatted number.
  expect(
    getTrackingCartEventsPayload(priced, 2, "trackAddToCart", { packageAmount: 3, price: 5 })?.data.slice(4),
  ).toEqual([3, 5]);
});

// The codes of the path are looked up in the tree for the first levels, and the category itself
// follows as the next one.
it("turns a category's path into page levels", () => {
  const tree = { a: { code: "a", name: "Wohnen" }, b: { code: "b", name: "Sofas" } };
  expect(getCategoriesTrackingData(locale, "Ecksofas", "Ecksofas", ["a", "b"], true, tree)).toEqual({
    title: "Ecksofas",
    level0: "[tracking.products]",
    level1: "Wohnen",
    level2: "Sofas",
    level3: "Ecksofas",
  });
  expect(getScopeFromMessageCode("cart.button.checkout")).toBe("checkout");
});
