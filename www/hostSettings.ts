import type { ConfigurationTable, SettingsSection } from "@core/configuration/configuration";
import { deepMerge } from "@core/configuration/deepMerge";
import type { Env } from "@core/environment";
import { pickBy } from "es-toolkit";
import { applicationTable } from "./tables/applicationTable";
import { environmentTable } from "./tables/environmentTable";

/** What the host that serves the page, or packs it into the phone app, decides about it. */
export interface HostSettings {
  environment?: Partial<Pick<Env, "isNative" | "isSSRClient">>;
  /** Settings that hold here whatever the tables say: brand, app name, addresses. */
  settings?: SettingsSection;
}

export function readHostSettings(): HostSettings {
  try {
    return JSON.parse(document.getElementById("host-settings")?.textContent ?? "{}");
  } catch (reason) {
    console.error("The host's settings can't be read: ", reason);
    return {};
  }
}

/** The phone app and the shop in the browser draw the same mobile layout. */
export function environmentFlags({ isNative = false, isSSRClient = false }: Partial<Env> = {}): Env {
  return { isNative, isSSR: false, isSSRClient, isMobile: true, isWeb: !isNative };
}

/** Environment table and application table, with the host's settings in every section. */
export function configurationTables({
  settings = {},
}: HostSettings): [environment: ConfigurationTable, application: ConfigurationTable] {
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
  return [environmentTable, Object.fromEntries(overlaid)];
}
