import { type ActiveProfile, getActiveProfile } from "@core/configuration/activeProfile";
import {
  type Config,
  type ConfigurationTable,
  readSetting,
  type SettingsSection,
} from "@core/configuration/configuration";
import { deepMerge } from "@core/configuration/deepMerge";
import { environment } from "@core/environment";
import type { Dispatch } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import type { SharedState, SharedThunk } from "@shared/reducers/reducers";
import { set } from "es-toolkit/compat";

/** The configuration object as it travels from server to browser. */
export type ConfigData = Pick<Config, "finalConfig" | "isVok" | "isSndr" | "isPllr">;

/** Merges the two tables for the active country into the configuration object; the second table wins. */
export function initConfig(
  firstTable: ConfigurationTable,
  secondTable: ConfigurationTable,
  hostAddress?: string,
): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const table = deepMerge<ConfigurationTable>(firstTable, secondTable);
    const profile = getActiveProfile(table.general, hostAddress);

    const finalConfig = deepMerge<SettingsSection>(table.general, sectionOf(table, profile));
    finalConfig.countryCode = profile?.country;
    finalConfig.country = profile?.country;
    finalConfig.lang = profile?.lang;
    finalConfig.title = profile?.title;
    if (hostAddress) finalConfig.baseUrl = hostAddress.replace(/\/+$/, "");

    const data: ConfigData = {
      finalConfig,
      isVok: finalConfig.rail === "dornvale",
      isSndr: finalConfig.rail === "sandrik",
      isPllr: finalConfig.rail === "pellaro",
    };
    dispatch({ type: actionTypes.SHARED_INIT_CONFIG, data: extendConfig(data, dispatch, getState) });
  };
}

function sectionOf(table: ConfigurationTable, profile: ActiveProfile | undefined) {
  if (!profile) return undefined;
  const { country, countrySuffix } = profile;
  return table[countrySuffix ? `${country}-${countrySuffix}` : country];
}

/** Merges settings into the running configuration, which becomes a new object. */
export function setConfig(settings: SettingsSection) {
  return { type: actionTypes.SHARED_SET_CONFIG, data: settings };
}

/**
 * Gives a configuration record its operations, which no serialised state can carry. `get` and `route` read
 * the record that they are called on, so an older configuration object keeps answering its own settings.
 */
export function extendConfig(
  data: ConfigData,
  dispatch: Dispatch<SharedState>,
  getState: () => SharedState,
): Config {
  const isOn = (code: string) => getState().sharedConfiguration.features[code] === true;

  return Object.assign(data, {
    get<Path extends string>(this: ConfigData, path: Path) {
      return readSetting(this.finalConfig, path);
    },
    set: (path: string, value: unknown) => dispatch(setConfig(set({}, path, value))),
    route(this: ConfigData, name: string, fallback?: string) {
      const words: Record<string, string | undefined> = this.finalConfig.localizedRoutes ?? {};
      return words[name] || fallback || name;
    },
    supports(feature: string) {
      const { isMobile, isNative } = environment();
      return isOn(`${isMobile ? "dornmobile" : "dorncore"}.${isNative ? "native" : "web"}.${feature}`);
    },
    supportsFeatureCode: isOn,
  });
}
