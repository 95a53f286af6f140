import type { HostMatcher } from "@core/configuration/activeProfile";
import type { ConfigurationTable, SettingsSection } from "@core/configuration/configuration";
import { deepMerge } from "@core/configuration/deepMerge";
import type { Env } from "@core/environment";
import { pickBy } from "es-toolkit";
import { pageIsStyled } from "./pageIsStyled";
import { applicationTable } from "./tables/applicationTable";
import { environmentTable } from "./tables/environmentTable";
import { baseUrlMatchers } from "./tables/hostMatchers";

/** What the host that serves the page, or packs it into the phone app, decides about it. */
export interface HostSettings {
  environment?: Partial<Pick<Env, "isNative" | "isSSRClient">>;
  /** Settings that hold here whatever the tables say: brand, app name, addresses. */
  settings?: SettingsSection;
  /** More sources for the page's content policy, such as those of the payment providers' scripts. */
  contentSources?: string[];
}

export function readHostSettings(): HostSettings {
  try {
    return JSON.parse(document.getElementById("host-settings")?.textContent ?? "{}");
  } catch (reason) {
    // Without them the page would open as another country's shop.
    const sentence = `The settings in this page's element "host-settings" can't be read. ${reason}`;
    void pageIsStyled().then(() => document.body.replaceChildren(sentence));
    throw new Error(sentence);
  }
}

export const brandOf = ({ settings }: HostSettings) => settings?.rail ?? "dornvale";

/** The phone app and the shop in the browser draw the same mobile layout. */
export function environmentFlags({ isNative = false, isSSRClient = false }: Partial<Env> = {}): Env {
  return { isNative, isSSR: false, isSSRClient, isMobile: true, isWeb: !isNative };
}

/** Environment table and application table, with the host's settings in every section. */
export function configurationTables(
  hostSettings: HostSettings,
): [environment: ConfigurationTable, application: ConfigurationTable] {
  const settings = { ...impliedSettings(hostSettings), ...hostSettings.settings };
  const overlaid = Object.entries(applicationTable).map(([name, section]) => [
    name,
    name === "error"
      ? section
      : {
          ...section,
          ...deepMerge(
            pickBy(section, (_, name) => name in settings),
            settings,
          ),
        },
  ]);
  const table: ConfigurationTable = Object.fromEntries(overlaid);
  // A country that the host names holds at every address.
  const profile = profileOf(hostSettings);
  if (profile) table.general.baseUrlMatchers = [profile];
  return [environmentTable, table];
}

/** What follows from brand and country, unless the host says otherwise. */
function impliedSettings(hostSettings: HostSettings): SettingsSection {
  const appName = brandOf(hostSettings) + (hostSettings.environment?.isNative ? "-native" : "");
  const profile = profileOf(hostSettings);
  return profile ? { appName, lang: profile.lang, initialState: { countryCode: profile.country } } : {};
}

function profileOf(hostSettings: HostSettings): HostMatcher | undefined {
  const { countryCode, countrySuffix, lang, title } = hostSettings.settings ?? {};
  const shops = baseUrlMatchers.filter((shop) => shop.country === countryCode && !shop.countrySuffix);
  const shop = shops.find(({ regex }) => regex.includes(brandOf(hostSettings))) ?? shops[0];
  return shop && { ...shop, regex: "", countrySuffix, lang: lang ?? shop.lang, title: title ?? shop.title };
}
