// @vitest-environment-options { "settings": { "handleDisabledFileLoadingAsSuccess": true } }
import { readFileSync } from "node:fs";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { initializeTracking } from "./initializeTracking";

const settings = {
  desktopBaseUrl: "https://www.shop.test/",
  tracking: { siteId: "dornat" },
  gtm: { masterGTM: "GTM-1", host: "//tags.test/gtm.js" },
};

// The script and the div are the anchors: the tag manager goes before the first script, the hidden
// frame before the first div.
beforeEach(() => {
  document.head.innerHTML = "<script></script>";
  document.body.innerHTML = "<div></div>";
  // A queue that is already filled must survive the start, as entries may have been pushed before
  // it.
  vi.stubGlobal("_trackgate", ["kept"]);
});

afterEach(() => {
  document.head.innerHTML = document.body.innerHTML = "";
});

/**
 * Asks for an address, so the empty script of the setup is not counted.
 */
const addedScripts = () =>
  [...document.querySelectorAll<HTMLScriptElement>("script[src]")].map(({ src }) => src);

it("fills the gateway's globals and loads the tag manager on the web", () => {
  initializeTracking(testConfig(settings, ["tracking"]));

  // The last two entries are added only on the web, after the namespace has been put on the
  // window.
  expect(window.tgNamespace).toEqual({
    siteid: "dornat",
    mastergtm: "GTM-1",
    sTrackGateObjectName: "_trackgatebehind",
    sVer: "4",
  });
  // Both names must share one object, or later additions would reach only one of them.
  expect(window.edWrapperNameSpace).toBe(window.tgNamespace);
  expect([window.edWrapper, window._trackgate, window._trackgatebehind]).toEqual([[], ["kept"], []]);
  expect(window.dxNamespace).toEqual({ _ajax_cache: [] });
  expect(window.dataLayer_master).toEqual([
    { tgsiteid: "dornat", tgvers: "4" },
    { "gtm.start": expect.any(Number), event: "gtm.js" },
  ]);
  // The address has no scheme of its own and takes that of the page, so either one is accepted.
  expect(addedScripts()).toEqual([
    expect.stringMatching(/^https?:\/\/tags\.test\/gtm\.js\?id=GTM-1&l=dataLayer_master$/),
  ]);
});

// Without a host of its own the shop falls back to the public one, which only a secured page may
// ask.
it.each([
  ["http:", 0],
  ["https:", 1],
])("asks the public tag manager from an %s page %i times", (protocol, times) => {
  vi.stubGlobal("location", { protocol, href: `${protocol}//shop.test/` });
  initializeTracking(testConfig({ ...settings, gtm: { masterGTM: "GTM-1" } }, ["tracking"]));
  expect(document.querySelectorAll("script[src]")).toHaveLength(times);
});

// Tracking has to be supported and appSettings must not be: the first row lacks the one, the
// second has the other.
it.each([[[]], [["tracking", "appSettings"]]])("does nothing with the features %o", (features) => {
  // An earlier test may have left a queue here, which would hide whether this call made one.
  vi.stubGlobal("edWrapper", undefined);
  initializeTracking(testConfig(settings, features));
  expect(window.edWrapper).toBeUndefined();
});

it("hands the phone app's tracking to a hidden page of the mobile shop", () => {
  setEnvironment({ isNative: true });
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  initializeTracking(testConfig(settings, ["tracking"]));

  // Finds the div that directly follows a frame at the start of the body, then steps back to that
  // frame.
  const frame = document.querySelector<HTMLIFrameElement>("body > iframe:first-child + div")?.previousSibling;
  if (!(frame instanceof HTMLIFrameElement)) throw new Error("The frame is missing.");
  expect(frame).toMatchObject({ id: "trackingframe", style: { display: "none" } });
  expect(frame.src).toMatch(/^https?:\/\/m\.shop\.test\/tracking_v4\.html$/);
  expect(addedScripts()).toEqual([]);

  // The page in the frame offers no init here, so the load ends in the warning instead of a
  // handover.
  frame.dispatchEvent(new Event("load"));
  expect(warn).toHaveBeenCalledWith("TRACKING NOT AVAILABLE!");
});

it("offers a tracking page that makes its queues when it is told to", () => {
  // Splitting at the script tags leaves the text of the page's first script at index 1.
  const source = readFileSync("www/public/tracking_v4.html", "utf8").split(/<script>|<\/script>/)[1];
  // Runs that script and calls its init in one function, as the frame's load listener does from
  // outside.
  new Function(`${source}; init({ siteid: "dornat", mastergtm: "GTM-1", gtmHost: "//tags.test/gtm.js" })`)();

  expect(window.tgNamespace).toMatchObject({ siteid: "dornat", sTrackGateObjectName: "_trackgatebehind" });
  expect([window.edWrapper, window._trackgate]).toEqual([[], ["kept"]]);
  expect(addedScripts()).toHaveLength(1);
});
