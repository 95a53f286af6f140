import { type Brand, brandOf } from "@sandbox/data/brands";
import type { HostSettings } from "@www/hostSettings";
import { baseUrlMatchers } from "@www/tables/hostMatchers";

/** One of the shops that the sandbox serves, as the address names it. */
export interface Site {
  /** The shop in the browser, the same rendered on the server first, or the phone with its app. */
  setting: "web" | "server" | "phone";
  brand: Brand;
  country: string;
  lang: string;
  /** Scheme, host and port of this page. */
  origin: string;
  /** The same without the word in front that chooses the setting. */
  shopOrigin: string;
}

const settings = { "ssr.": "server", "m.": "phone" } as const;

export function siteOf(host: string): Site {
  const prefix = host.startsWith("ssr.") ? "ssr." : host.startsWith("m.") ? "m." : undefined;
  const shopHost = prefix ? host.slice(prefix.length) : host;
  const matcher = baseUrlMatchers.find(({ regex }) => regex && new RegExp(regex).test(shopHost));
  return {
    setting: prefix ? settings[prefix] : "web",
    brand: brandOf(shopHost),
    country: matcher?.country ?? "de",
    lang: matcher?.lang ?? "de-DE",
    origin: `http://${host}`,
    shopOrigin: `http://${shopHost}`,
  };
}

/** What the page of a site has to know. Everything lies on its own origin, so that it shares one session. */
export function hostSettingsOf(site: Site): HostSettings {
  const isNative = site.setting === "phone";
  return {
    environment: { isNative, isSSRClient: site.setting === "server" },
    settings: {
      rail: site.brand,
      appName: isNative ? `${site.brand}-native` : site.brand,
      countryCode: site.country,
      lang: site.lang,
      initialState: { countryCode: site.country },
      // Not every country of the tables has one, and no server draws a page without.
      baseSite: `${site.brand}.${site.country}`,
      baseUrl: site.origin,
      desktopBaseUrl: site.shopOrigin,
      baseHybrisImageUrl: site.origin,
      trustedShopUrl: site.shopOrigin,
      gtm: { host: `${site.origin.replace("http:", "")}/gtm.js` },
      captcha: {
        scriptUrl: `${site.origin}/captcha.js`,
        sitekey: "sandbox_captcha_key_of_the_visitors_0001",
        testSitekey: "sandbox_captcha_key_of_the_testers__0002",
      },
      map: { scriptUrl: `${site.origin}/maps.js` },
      videoPlatform: { playerUrl: `${site.origin}/videoplayer/`, imageUrl: site.origin },
    },
  };
}

/** The addresses that a person can open, one for each country and brand. */
export function shopHosts(): string[] {
  return baseUrlMatchers
    .filter(({ regex, countrySuffix }) => regex && !countrySuffix)
    .map(({ regex }) => regex);
}
