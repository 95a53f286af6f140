import { actionTypes } from "@shared/actionTypes";
import { caches } from "@shared/api/caches";
import type { SharedThunk } from "@shared/reducers/reducers";

/** Takes pages out of the cache in front of the back end, then shows the fresh page. */
export const clearVarnish = (paths: string[]) => clearVarnishAs(actionTypes.SHARED_CLEAR_SITE_VARNISH, paths);

/** The same under the action names of another package. */
export function clearVarnishAs(type: string, paths: string[]): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!paths.length) return;
    dispatch({ type });
    try {
      await caches(getState().config).clearVarnish(paths);
    } catch (failure) {
      dispatch({ type: `${type}_FAILURE`, data: failure });
      throw failure;
    }
    dispatch({ type: `${type}_SUCCESS` });
    window.location.reload();
  };
}
