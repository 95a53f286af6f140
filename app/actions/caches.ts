import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";
import { getSiteCacheEncodedUrls } from "@app/utils/linkutils";
import type { Config } from "@core/configuration/configuration";
import { clearVarnishAs } from "@shared/actions/clearVarnish";
import { caches } from "@shared/api/caches";
import { delay } from "es-toolkit";
import { showError } from "./showError";

const FINISHED = "FINISHED";

/** Lets the back end refresh its cached answers for these paths, and then the pages made of them. */
export function initCache(paths: string[]): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const uris = getSiteCacheEncodedUrls(paths);
    if (!uris.length) return;
    dispatch({ type: actiontypes.CLEAR_SITE_CACHE });
    try {
      const { uid, state } = await caches(getState().config).initCache(uris);
      await dispatch(state === FINISHED ? clearCollectedPages() : checkCacheTask(uid));
    } catch {
      dispatch({ type: actiontypes.CLEAR_SITE_CACHE_FAILURE });
      showError();
    }
  };
}

/** Asks at intervals whether the back end is done; gives up after the configured number of times. */
export function checkCacheTask(uid: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!uid) return;
    const { config, locale } = getState();
    const attempts = config.get("clearSiteCacheMaxRetry") ?? 0;
    let state: string | undefined;

    for (let attempt = 0; attempt < attempts; attempt += 1) {
      await delay(config.get("clearSiteCacheTimeout") ?? 0);
      state = await readTaskState(config, uid);
      if (state === FINISHED) return dispatch(clearCollectedPages());
    }
    dispatch({ type: actiontypes.CLEAR_SITE_CACHE_FAILURE });
    if (state) showError(null, locale.getMessage("clear.sitecache.error"));
  };
}

/** A check that fails is told, and the next one may still find the task done. */
async function readTaskState(config: Config, uid: string): Promise<string | undefined> {
  try {
    return (await caches(config).checkCacheTask(uid)).state;
  } catch {
    showError();
  }
}

/** Takes pages out of the cache in front of the back end, then shows the fresh page. */
export const clearVarnish = (paths: string[]) => clearVarnishAs(actiontypes.CLEAR_SITE_VARNISH, paths);

/** The last step of a refresh: the screens that the editor has seen since the last change of screen. */
function clearCollectedPages(): AppThunk<Promise<void>> {
  return (dispatch) => dispatch(clearVarnish(globalThis.vokCore.Cache?.getSiteVarnishUrls() ?? []));
}
