/*
 * Checks the map links per platform and the single load of the maps script. The links depend on
 * three things set up beforehand: the native flag, the phone's platform id and the system's name
 * and version. The script test replaces `append` on the document's head, so nothing is fetched.
 */
import { osUtils } from "@core/device/osUtils";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { expect, test, vi } from "vitest";
import { getMapsLink, loadGoogleMaps, openRoute } from "./maputils";

const address = { street: "Hauptplatz", streetNumber: "1", postalcode: "8010", town: "Graz" };
const route = "?daddr=8010%20Graz%2C%20Hauptplatz%201&amp;ll=";
const place = "?q=DORN%2C%20A%20%26%20B&z=16";

test.each([
  ["android", true, "geo:0,0?q=8010 Graz, Hauptplatz 1", "geo:0,0?q=A & B"],
  ["android", false, `http://maps.google.com/maps${route}`, `http://maps.google.com/maps${place}`],
  ["ios", true, `maps://maps.apple.com/maps${route}`, `maps://maps.apple.com/maps${place}`],
])("links on %s, in the app: %s", (platformId, isNative, routeLink, mapLink) => {
  setEnvironment({ isNative });
  vi.stubGlobal("dornPhone", { platformId });
  // Version 17 is past the threshold of 6 from which iOS links use the "maps" scheme.
  Object.assign(osUtils, { name: platformId, version: { major: 17 } });
  expect([openRoute({ address }), getMapsLink("A & B")]).toEqual([routeLink, mapLink]);
});

test("an incomplete address has no route", () => {
  expect(openRoute({ address: { ...address, street: "" } })).toBeUndefined();
});

test("the maps service is asked for once, also when it does not come", async () => {
  const asked: string[] = [];
  // The error event fires inside `append`, so the loader must be listening for it before it adds
  // the script.
  vi.spyOn(document.head, "append").mockImplementation((script) => {
    if (!(script instanceof HTMLScriptElement)) return;
    asked.push(script.src);
    script.dispatchEvent(new Event("error"));
  });
  const config = testConfig({
    map: { scriptUrl: "https://maps.test/js" },
    googleMapsApiKey: "k",
    googleMapLanguageCode: "at",
  });
  await expect(loadGoogleMaps(config)).rejects.toThrow();
  // The module keeps the rejected promise and hands it out again, hence one address in `asked`.
  // Another test that loaded the maps earlier in this file would leave its promise here.
  await expect(loadGoogleMaps(config)).rejects.toThrow();
  expect(asked).toEqual(["https://maps.test/js?key=k&language=at"]);
});
