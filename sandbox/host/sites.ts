import { type Brand, brandOf } from "@sandbox/data/brands";
import type { HostSettings } from "@www/hostSettings";
import { baseUrlMatchers } from "@www/tables/hostMatchers";
import { originOf, providerAddress } from "./addresses";

/** One of the shops that the sandbox serves, as the address names it. */
export interface Site {
  /** The shop in the browser, the same rendered on the server first, or the phone with its app. */
  setting: "web" | "server" | "phone";
  brand: Brand;
  country: string;
  hostname: string;
  /** The same without the word in front that chooses the setting. */
  shopHost: string;
}

const settings = { "ssr.": "server", "m.": "phone" } as const;

/** Nothing for a name that is none of the sandbox's shops. */
export function siteOf(hostname: string): Site | undefined {
  const prefix = hostname.startsWith("ssr.") ? "ssr." : hostname.startsWith("m.") ? "m." : undefined;
  const shopHost = hostname.slice(prefix?.length);
  const isPlain = shopHost === "localhost" || shopHost === "127.0.0.1";
  const country = isPlain ? "de" : baseUrlMatchers.find(({ regex }) => regex && regex === shopHost)?.country;
  if (!country) return undefined;
  return {
    setting: prefix ? settings[prefix] : "web",
    brand: brandOf(shopHost),
    country,
    hostname,
    shopHost,
  };
}

/** What the page of a site has to know. The back end lies on its own origin, so that it shares one session. */
export function hostSettingsOf(site: Site): HostSettings {
  const [origin, shopOrigin] = [originOf(site.hostname), originOf(site.shopHost)];
  return {
    environment: { isNative: site.setting === "phone" },
    contentSources: [providerAddress("")],
    settings: {
      rail: site.brand,
      countryCode: site.country,
      // Not every country of the tables has one, and no server draws a page without.
      baseSite: `${site.brand}.${site.country}`,
      baseUrl: origin,
      desktopBaseUrl: shopOrigin,
      baseHybrisImageUrl: origin,
      trustedShopUrl: shopOrigin,
      gtm: { host: `${origin.replace("http:", "")}/gtm.js` },
      captcha: {
        scriptUrl: providerAddress("/captcha.js"),
        sitekey: "sandbox_captcha_key_of_the_visitors_0001",
        testSitekey: "sandbox_captcha_key_of_the_testers__0002",
      },
      map: { scriptUrl: `${origin}/maps.js` },
      videoPlatform: { playerUrl: `${origin}/videoplayer/`, imageUrl: origin },
    },
  };
}

/** The addresses that a person can open, one for each country and brand. */
export function shopHosts(): string[] {
  return baseUrlMatchers
    .filter(({ regex, countrySuffix }) => regex && !countrySuffix)
    .map(({ regex }) => regex);
}
