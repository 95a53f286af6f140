/*
 * Checks the console output for a data layer, and the cookie that switches the gateway's log.
 */
import { expect, it, vi } from "vitest";
import { TrackingHelper } from "./tracking";

it("prints what a master container was told, event by event", () => {
  const log = vi.spyOn(console, "log").mockReturnValue();
  vi.stubGlobal("edWrapperNameSpace", { tgContainer: { aMasterGtmContainerIds: ["GTM-A-1", "GTM-B"] } });
  // "Sofas" waits for the next event, "pageview", and is printed with it. The entry with two
  // fields is passed over. "setTimePoint" prints nothing but still empties the list, so 12 is
  // missing from "click".
  vi.stubGlobal("dataLayer_GTM_A_1", [
    { "gtm.start": 1, event: "gtm.js" },
    { page: "Sofas" },
    { several: 1, fields: 2 },
    { event: "pageview" },
    { time: 12 },
    { event: "setTimePoint" },
    { event: "click" },
    { event: "submit" },
  ]);

  new TrackingHelper().debugLayersV4();
  expect(log.mock.calls).toEqual([
    ["%cGTM-A-1", "font-weight: bold"],
    ["[pageview]", ["Sofas"]],
    ["[click]", []],
    ["%cSUBMIT", "color: green"],
  ]);
});

it("switches the gateway's log by a cookie without the shop's prefix", () => {
  const helper = new TrackingHelper();
  helper.enableTGLog();
  expect(document.cookie).toContain("tgtest=1");
  helper.disableTGLog();
  expect(document.cookie).not.toContain("tgtest");
});
