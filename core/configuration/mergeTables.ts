/*
 * Turns two configuration tables into the settings of one profile. The general settings are merged
 * first, because the profile is looked up in them; the profile's section of each table is then
 * laid over them, and the profile's own values come last.
 */
import { type ActiveProfile, getActiveProfile } from "./activeProfile";
import type { Config, ConfigurationTable, SettingsSection } from "./configuration";
import { deepMerge } from "./deepMerge";

/** The configuration object as it travels from server to browser. */
export type ConfigData = Pick<Config, "finalConfig" | "isVok" | "isSndr" | "isPllr">;

/** The settings of the active country from two tables; the second one wins. */
export function mergeTables(
  firstTable: ConfigurationTable,
  secondTable: ConfigurationTable,
  hostAddress?: string,
): ConfigData {
  const general = deepMerge<SettingsSection>(firstTable.general, secondTable.general);
  const profile = getActiveProfile(general, hostAddress);

  const sections = [firstTable, secondTable].map((table) => sectionOf(table, profile));
  // A section of the first table still beats the general settings of the second. An undefined
  // section changes nothing.
  const finalConfig = deepMerge<SettingsSection>(general, ...sections);
  // Without a profile these four become undefined, even where a table has set them.
  finalConfig.countryCode = profile?.country;
  finalConfig.country = profile?.country;
  finalConfig.lang = profile?.lang;
  finalConfig.title = profile?.title;
  if (hostAddress) finalConfig.baseUrl = hostAddress.replace(/\/+$/, "");

  return {
    finalConfig,
    isVok: finalConfig.rail === "dornvale",
    isSndr: finalConfig.rail === "sandrik",
    isPllr: finalConfig.rail === "pellaro",
  };
}

function sectionOf(table: ConfigurationTable, profile: ActiveProfile | undefined) {
  if (!profile) return undefined;
  const { country, countrySuffix } = profile;
  return table[countrySuffix ? `${country}-${countrySuffix}` : country];
}
