import {
  type Config,
  type ConfigurationTable,
  readSetting,
  type SettingsSection,
} from "@core/configuration/configuration";
import { type ConfigData, mergeTables } from "@core/configuration/mergeTables";
import { environment } from "@core/environment";
import type { Dispatch } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import type { SharedState, SharedThunk } from "@shared/reducers/reducers";

/** Merges the two tables for the active country into the configuration object; the second table wins. */
export function initConfig(
  firstTable: ConfigurationTable,
  secondTable: ConfigurationTable,
  hostAddress?: string,
): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const data = mergeTables(firstTable, secondTable, hostAddress);
    dispatch({ type: actionTypes.SHARED_INIT_CONFIG, data: extendConfig(data, dispatch, getState) });
  };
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
    set: (path: string, value: unknown) => dispatch(setConfig(sectionWith(path, value))),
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

/** The settings that hold only this value, at its dotted path. */
function sectionWith(path: string, value: unknown): SettingsSection {
  const [key = "", ...inner] = path.split(".");
  return { [key]: inner.length > 0 ? sectionWith(inner.join("."), value) : value };
}
