import type { Config } from "@core/configuration/configuration";
import { deepMerge } from "@core/configuration/deepMerge";
import { payloadOf, type Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";

/** Empty until the start has merged the configuration tables. */
const notConfigured = {} as Config;

export const config: Reducer<Config> = (state = notConfigured, action) => {
  switch (action.type) {
    case actionTypes.SHARED_INIT_CONFIG:
      return payloadOf<Config>(action);
    case actionTypes.SHARED_SET_CONFIG:
      return { ...state, finalConfig: deepMerge(state.finalConfig, payloadOf<object>(action)) };
    default:
      return state;
  }
};
