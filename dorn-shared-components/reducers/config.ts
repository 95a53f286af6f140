import type { Config } from "@core/configuration/configuration";
import { deepMerge } from "@core/configuration/deepMerge";
import { emptyConfig } from "@core/configuration/emptyConfig";
import { payloadOf, type Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";

export const config: Reducer<Config> = (state = emptyConfig, action) => {
  switch (action.type) {
    case actionTypes.SHARED_INIT_CONFIG:
      return payloadOf<Config>(action);
    case actionTypes.SHARED_SET_CONFIG:
      return { ...state, finalConfig: deepMerge(state.finalConfig, payloadOf<object>(action)) };
    default:
      return state;
  }
};
