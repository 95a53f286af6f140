import { actionTypes } from "@shared/actionTypes";
import { configuration } from "@shared/api/configuration";
import { read, type SharedRequest } from "./requests";

/** Loads the list of feature switches. */
export function getAllFeatures(): SharedRequest {
  return read({
    type: actionTypes.SHARED_GET_ALL_FEATURES,
    send: ({ config }) => configuration(config).getAllFeatures(),
  });
}

/** Asks the back end again for one switch; its known value stays when that fails. */
export function isFeatureEnabled(code: string): SharedRequest {
  const fullCode = code.startsWith("feature.") ? code : `feature.${code}`;
  return read({
    type: actionTypes.SHARED_IS_FEATURE_ENABLED,
    key: fullCode,
    send: ({ config }) => configuration(config).getFeature(fullCode),
  });
}
