import type { ConfigurationTable, SettingsSection } from "@core/configuration/configuration";

interface Country {
  name: string;
  brandHost: string;
  fbAppId: string;
  /**
   * Only a missing value leaves out pushNotifications, as for "se"; an empty string still writes
   * the section.
   */
  androidSenderId?: string;
}

/**
 * The keys end up in the section names and in siteId, so "at" gives "dornat".
 */
const countries: Record<string, Country> = {
  at: {
    name: "Austria",
    brandHost: "dornvale.at.example",
    fbAppId: "661787524031032",
    androidSenderId: "517561364747",
  },
  ch: {
    name: "Switzerland",
    brandHost: "dornvale.ch.example",
    fbAppId: "407875854260339",
    androidSenderId: "",
  },
  de: {
    name: "Germany",
    brandHost: "dornvale.de.example",
    fbAppId: "155071707397014",
    androidSenderId: "590584256791",
  },
  se: { name: "Sweden", brandHost: "dornvale.se.example", fbAppId: "372568620384577" },
  hr: { name: "Croatia", brandHost: "dornkessa.hr.example", fbAppId: "", androidSenderId: "400433605052" },
  cz: {
    name: "Czech Republic",
    brandHost: "dornvale.cz.example",
    fbAppId: "247190471560801",
    androidSenderId: "103091872862",
  },
  si: { name: "Slovenia", brandHost: "dornkessa.si.example", fbAppId: "", androidSenderId: "505870546834" },
};

function section(
  code: string,
  country: Country,
  desktopHost: string,
  mediaHost = desktopHost,
): SettingsSection {
  return {
    fbAppId: country.fbAppId,
    baseUrl: `https://api.${country.brandHost}`,
    desktopBaseUrl: `https://${desktopHost}.${country.brandHost}`,
    baseHybrisImageUrl: `https://${mediaHost}.${country.brandHost}`,
    tracking: { brand: "Dornvale", country: country.name, siteId: `dorn${code}` },
    ...(country.androidSenderId === undefined
      ? {}
      : { pushNotifications: { androidSenderId: country.androidSenderId } }),
  };
}

/** What differs between deployments: back ends, desktop shops, media hosts and identities, per country. */
export const environmentTable: ConfigurationTable = {
  general: {
    logLevel: "verbose",
    nativeTrackingScheme: "https:",
    gtm: { trackToLive: true, masterGTM: "GTM-DORN42" },
    enableBasicAuthDialog: false,
    oauthClients: {
      anonymous: { id: "shopanon", secret: "shopanon" },
      user: { id: "api", secret: "secret" },
    },
  },
  ...Object.fromEntries(
    Object.entries(countries).flatMap(([code, country]) => [
      // The media of the Austrian shop lie on its "d." host.
      [code, section(code, country, "www", code === "at" ? "d" : "www")],
      [`${code}-d`, section(code, country, "d")],
    ]),
  ),
};
