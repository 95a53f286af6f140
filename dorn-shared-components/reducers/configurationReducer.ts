/*
 * Turns the feature answers of the server into a plain map from code to boolean. The full list
 * replaces the map, while the answer for a single feature changes one key. Both routes use the
 * same validity check and the same shortening of codes, so they meet on the same keys.
 */
import type { Feature } from "@core/configuration/feature";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_ALL_FEATURES_SUCCESS: { features?: Partial<Feature>[] } | undefined;
    SHARED_IS_FEATURE_ENABLED_SUCCESS: Partial<Feature> | undefined;
  }
}

/** Feature code to switch; the only source of truth for `supports`. */
export type Features = Record<string, boolean>;

/**
 * Strips one leading prefix: "feature.cart" becomes "cart", and "cart" stays as it is.
 */
const plainCode = (code: string) => code.replace(/^feature\./, "");

const isFeature = (entry?: Partial<Feature> | null): entry is Feature =>
  typeof entry?.code === "string" && typeof entry.enabled === "boolean";

export function remapFeatures(list: (Partial<Feature> | null)[]): Features {
  // Incomplete entries are dropped. When two codes shorten to the same key, the later entry wins.
  return Object.fromEntries(list.filter(isFeature).map(({ code, enabled }) => [plainCode(code), enabled]));
}

const features: Reducer<Features> = (state = {}, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_ALL_FEATURES_SUCCESS: {
      const list = action.data?.features;
      // An empty array is a valid answer and empties the map; a missing list keeps it.
      return Array.isArray(list) ? remapFeatures(list) : state;
    }
    case actionTypes.SHARED_IS_FEATURE_ENABLED_SUCCESS: {
      const feature = action.data;
      if (!isFeature(feature)) return state;
      const code = plainCode(feature.code);
      // Returning the same object for an unchanged switch spares subscribers a needless update.
      return state[code] === feature.enabled ? state : { ...state, [code]: feature.enabled };
    }
    // A failed reload keeps the last good list: the shop must not lose its cart because one request failed.
    default:
      return state;
  }
};

export const configurationReducer = combineReducers({
  features,
  getAllFeaturesLoading: loadingFactory(actionTypes.SHARED_GET_ALL_FEATURES),
  getAllFeaturesErrors: errorFactory(actionTypes.SHARED_GET_ALL_FEATURES),
  isFeatureEnabledLoading: loadingFactory(actionTypes.SHARED_IS_FEATURE_ENABLED),
  isFeatureEnabledErrors: errorFactory(actionTypes.SHARED_IS_FEATURE_ENABLED),
});
