import { actionTypes } from "@shared/actionTypes";
import { caches } from "@shared/api/caches";
import type { SharedThunk } from "@shared/reducers/reducers";
import { write } from "./writes";

/** Takes pages out of the cache in front of the back end, then shows the fresh page. */
export const clearVarnish = (paths: string[]) => clearVarnishAs(actionTypes.SHARED_CLEAR_SITE_VARNISH, paths);

/** The same under the action names of another package. */
export function clearVarnishAs(
  type: "CLEAR_SITE_VARNISH" | "SHARED_CLEAR_SITE_VARNISH",
  paths: string[],
): SharedThunk<Promise<void>> {
  return async (dispatch) => {
    if (!paths.length) return;
    const { state, failure } = await dispatch(
      write({ type, send: ({ config }) => caches(config).clearVarnish(paths), failureShownBy: "caller" }),
    );
    if (state === "failed") throw failure;
    if (state === "done") window.location.reload();
  };
}
