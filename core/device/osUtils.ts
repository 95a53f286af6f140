/*
 * Reads platform, kind of device and platform version from a user agent. The constructor tries the
 * prefixes in order; the first hit gives the name, and its matched text leads to the device and
 * the version. Without a hit, a desktop name is looked for and the version numbers are 0. The
 * device type follows from name and device, and the request header from that, unless the phone app
 * is asking.
 */
import { environment } from "@core/environment";
import type { RequestDescription } from "@core/transport/types";

export interface PlatformVersion {
  version: string;
  /** The digits of the version, without points. */
  shortVersion: string;
  /** What follows the digits, such as "beta". */
  release?: string;
  major: number;
  minor: number;
  patch: number;
  build: number;
}

export type Device = "ipad" | "rimtablet" | "androidtablet" | "amazontablet";
export type DeviceType = "PHONE" | "TABLET" | "DESKTOP";

const names = {
  ios: "iOS",
  android: "Android",
  windowsPhone: "WindowsPhone",
  webos: "webOS",
  blackberry: "BlackBerry",
  rimTablet: "RIMTablet",
  mac: "MacOS",
  win: "Windows",
  tizen: "Tizen",
  linux: "Linux",
  bada: "Bada",
  chrome: "ChromeOS",
  other: "Other",
} as const;

type Platform = keyof typeof names;

/** What stands before the version in the user agent; the first that is found wins. */
const prefixes: readonly (readonly [Platform, string])[] = [
  ["tizen", "(Tizen )"],
  ["ios", "i(?:Pad|Phone|Pod)(?:.*)CPU(?: iPhone)? OS "],
  ["android", "(Android |HTC_|Silk/)"],
  ["windowsPhone", "Windows Phone "],
  ["blackberry", "(?:BlackBerry|BB)(?:.*)Version/"],
  ["rimTablet", "RIM Tablet OS "],
  ["webos", "(?:webOS|hpwOS)/"],
  ["bada", "Bada/"],
  ["chrome", "CrOS "],
];

const desktops: readonly string[] = [names.mac, names.win, names.linux];

/** Platform, kind of device and platform version, read from the user agent. */
export class OsUtils {
  /** Empty while a server renders. */
  readonly name: string = "";
  readonly device?: Device;
  readonly version?: PlatformVersion;
  private readonly userAgent: string;

  /**
   * On a server the default is undefined, so the constructor stops early; with an empty name and
   * no device, getDeviceType then answers PHONE.
   */
  constructor(userAgent = environment().isSSR ? undefined : globalThis.navigator?.userAgent) {
    this.userAgent = userAgent ?? "";
    if (userAgent === undefined) return;

    for (const [platform, prefix] of prefixes) {
      // Some prefixes hold a capturing group of their own, so the version is the last group, not
      // always the first. It ends at a blank or semicolon: "CPU iPhone OS 13_3 like" gives "13_3".
      const match = userAgent.match(new RegExp(`(?:${prefix})([^\\s;]+)`));
      if (!match) continue;
      this.name = names[platform];
      this.device = this.determineDevice(match[0]);
      // These two state the version of the device or browser in place of the platform's.
      const isNoPlatformVersion = match[1] === "HTC_" || match[1] === "Silk/";
      this.version = this.parseVersion(isNoPlatformVersion ? "2.3" : match.at(-1));
      return;
    }

    // This has to come after the prefixes, for an iPhone also names "Mac OS X" and an Android
    // phone "Linux".
    this.name = desktopName(userAgent);
    this.version = this.parseVersion("");
  }

  is(name = ""): boolean {
    return name.toLowerCase() === this.name.toLowerCase();
  }

  determineDevice(match: string): Device | undefined {
    if (match.includes("iPad")) return "ipad";
    if (match.includes("RIM Tablet OS ")) return "rimtablet";
    if (match.includes("Android 3")) return "androidtablet";
    // The matched text ends with the version, so the word "mobile" has to be looked for in the
    // whole user agent.
    if (match.includes("Android 4") && !/mobile/i.test(this.userAgent)) return "androidtablet";
    if (match.includes("Silk/")) return "amazontablet";
  }

  getDeviceType(): DeviceType {
    if (desktops.includes(this.name)) return "DESKTOP";
    return this.device ? "TABLET" : "PHONE";
  }

  parseVersion(text = ""): PlatformVersion {
    const version = text.toLowerCase().replaceAll("_", ".").replace(/[-+]/g, "");
    // "10_3_1-beta" is "10.3.1beta" by now: the release starts at index 6, and the short version
    // keeps the digits before it, "1031".
    const releaseStart = version.search(/[^\d.]/);
    const [major, minor, patch, build] = version.split(".");
    return {
      version,
      shortVersion: (releaseStart < 0 ? version : version.slice(0, releaseStart)).replace(/\D/g, ""),
      release: releaseStart < 0 ? undefined : version.slice(releaseStart),
      major: this.toNumber(major),
      minor: this.toNumber(minor),
      patch: this.toNumber(patch),
      build: this.toNumber(build),
    };
  }

  toNumber(text = ""): number {
    // An absent part gives NaN, which becomes 0.
    return Number.parseInt(text, 10) || 0;
  }
}

function desktopName(userAgent: string): string {
  // The earliest place in the text decides, not the order of the alternatives.
  switch (userAgent.toLowerCase().match(/mac|win|linux/)?.[0]) {
    case "mac":
      return names.mac;
    case "win":
      return names.win;
    case "linux":
      return names.linux;
    default:
      return names.other;
  }
}

/**
 * Reads the user agent once, when the module loads.
 */
export const osUtils = new OsUtils();

/** Tells the back end which kind of shop is asking. */
export function setDeviceTypeHeaders(request: RequestDescription): void {
  // A new object replaces the headers, so one that other requests share stays unchanged.
  request.headers = { ...request.headers, "X-QF-DeviceType": deviceTypeHeader() };
}

function deviceTypeHeader(): string {
  if (environment().isNative) return "MOBILE_APP";
  // Tablets count as MOBILE, and so does a server without a user agent.
  return osUtils.getDeviceType() === "DESKTOP" ? "DESKTOP" : "MOBILE";
}
