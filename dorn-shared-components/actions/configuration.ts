import { dispatchRequest } from "@core/store/dispatchRequest";
import { actionTypes } from "@shared/actionTypes";
import { configuration } from "@shared/api/configuration";
import type { SharedThunk } from "@shared/reducers/reducers";

/** Loads the list of feature switches; resolves with "success" or with the failure. */
export function getAllFeatures(): SharedThunk<Promise<unknown>> {
  return async (dispatch, getState) => {
    dispatch({ type: actionTypes.SHARED_GET_ALL_FEATURES });
    try {
      const data = await configuration(getState().config).getAllFeatures();
      dispatch({ type: actionTypes.SHARED_GET_ALL_FEATURES_SUCCESS, data });
      return "success";
    } catch (failure) {
      dispatch({ type: actionTypes.SHARED_GET_ALL_FEATURES_FAILURE, data: failure });
      return failure;
    }
  };
}

/** Asks the back end again for one switch; its known value stays when that fails. */
export function isFeatureEnabled(code: string): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const fullCode = code.startsWith("feature.") ? code : `feature.${code}`;
    await dispatchRequest(dispatch, actionTypes.SHARED_IS_FEATURE_ENABLED, () =>
      configuration(getState().config).getFeature(fullCode),
    );
  };
}
