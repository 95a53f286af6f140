/*
 * Checks what is read from sample user agents, how a version text is split, and which header the
 * back end gets.
 */
import { setEnvironment } from "@core/testing/setEnvironment";
import { describe, expect, it } from "vitest";
import { OsUtils, osUtils, setDeviceTypeHeaders } from "./osUtils";

describe("OsUtils", () => {
  // Android 4.4.2 is a phone or a tablet by whether "Mobile" is in the user agent; Android 9
  // without that word still counts as a phone. HTC_ and Silk/ give the fixed version 2.3.
  it.each([
    ["iPhone; CPU iPhone OS 13_3 like Mac OS X", "iOS", "PHONE", undefined, 13, 3],
    ["iPad; CPU OS 12_2 like Mac OS X", "iOS", "TABLET", "ipad", 12, 2],
    ["Linux; Android 4.4.2; SM-T530", "Android", "TABLET", "androidtablet", 4, 4],
    ["Linux; Android 4.4.2; Mobile Safari", "Android", "PHONE", undefined, 4, 4],
    ["Linux; Android 9; SM-T530", "Android", "PHONE", undefined, 9, 0],
    ["Linux; HTC_Desire", "Android", "PHONE", undefined, 2, 3],
    ["Linux; Silk/47.1", "Android", "TABLET", "amazontablet", 2, 3],
    ["X11; CrOS armv7l 13904.77.0", "ChromeOS", "PHONE", undefined, 0, 0],
    ["Windows NT 10.0; Win64", "Windows", "DESKTOP", undefined, 0, 0],
    ["Macintosh; Intel Mac OS X 10_15", "MacOS", "DESKTOP", undefined, 0, 0],
  ])("knows %s", (userAgent, name, type, device, major, minor) => {
    const platform = new OsUtils(`Mozilla/5.0 (${userAgent})`);
    expect(platform).toMatchObject({ name, version: { major, minor } });
    expect(platform.device).toBe(device);
    expect(platform.getDeviceType()).toBe(type);
  });

  it("takes a version text apart", () => {
    // The split gives "10", "3" and "1beta"; parseInt reads 1 from the last, and the absent build
    // becomes 0.
    expect(osUtils.parseVersion("10_3_1-beta")).toEqual({
      version: "10.3.1beta",
      shortVersion: "1031",
      release: "beta",
      major: 10,
      minor: 3,
      patch: 1,
      build: 0,
    });
  });
});

it("tells the back end that the phone app is asking", () => {
  setEnvironment({ isNative: true });
  const request = { method: "GET", url: "", headers: { Accept: "x" } } as const;
  const described = { ...request };
  // The headers are replaced on the object that is passed in, so the result is read from the copy.
  setDeviceTypeHeaders(described);
  expect(described.headers).toEqual({ Accept: "x", "X-QF-DeviceType": "MOBILE_APP" });
});
