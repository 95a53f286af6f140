import { environment } from "@core/environment";
import type { SettingsSection } from "./configuration";

/** The host name of a shop and the profile of the pages that it serves. */
export interface HostMatcher {
  /** Searched in host and port; the empty text matches every address. */
  regex: string;
  country: string;
  lang: string;
  title: string;
  /** Selects the section named by the country, "-" and this suffix. */
  countrySuffix?: string;
}

export type ActiveProfile = Pick<HostMatcher, "country" | "lang"> & Partial<HostMatcher>;

const nonMatchingHost = /^(?:(?:https?:|file:)?\/\/)?(?:localhost|\d{1,3}(?:\.\d{1,3}){3})(?:[:/?].*)?$/;

/** Whether an address names no shop host, so that the general settings choose the profile. */
export function isNonMatchingHost(host: string): boolean {
  return environment().isNative || !host || nonMatchingHost.test(host);
}

/** The country, language and title that a page runs with; none when no matcher fits. */
export function getActiveProfile(general: SettingsSection, hostAddress?: string): ActiveProfile | undefined {
  const { countryCode, countrySuffix, lang, baseUrlMatchers = [] } = general;
  if (environment().isSSR && !hostAddress) throw new Error("host required for SSR mode");

  const address = hostAddress ?? globalThis.location?.href ?? "";
  if (countryCode && lang && isNonMatchingHost(address)) return { country: countryCode, countrySuffix, lang };

  const host = hostAndPort(address);
  return baseUrlMatchers.find(({ regex }) => new RegExp(regex).test(host));
}

/** A host name in the path or query of an address must not choose the country. */
function hostAndPort(address: string): string {
  return address.replace(/^(?:[a-z]+:)?\/\//i, "").replace(/[/?#].*$/, "");
}
