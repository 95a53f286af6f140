/*
 * Holds the configuration in two steps: SHARED_INIT_CONFIG replaces the whole state, then
 * SHARED_SET_CONFIG merges a section into finalConfig and leaves the other fields alone. A later
 * init therefore discards what was merged before it.
 */
import type { Config, SettingsSection } from "@core/configuration/configuration";
import { deepMerge } from "@core/configuration/deepMerge";
import { emptyConfig } from "@core/configuration/emptyConfig";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_INIT_CONFIG: Config;
    SHARED_SET_CONFIG: SettingsSection;
  }
}

export const config: Reducer<Config> = (state = emptyConfig, action) => {
  switch (action.type) {
    case actionTypes.SHARED_INIT_CONFIG:
      return action.data;
    case actionTypes.SHARED_SET_CONFIG:
      return { ...state, finalConfig: deepMerge(state.finalConfig, action.data) };
    default:
      return state;
  }
};
