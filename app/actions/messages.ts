import { initCache } from "@app/actions/caches";
import { closeModal } from "@app/actions/modal";
import { actiontypes } from "@app/actiontypes";
import { type EditedMessage, messages } from "@app/api/messages";
import type { AppThunk } from "@app/reducer/reducers";
import { showError } from "./showError";

/** Saves an edited text and has the caches refreshed, so that the new text is served. */
export function setMessage(message: EditedMessage): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch({ type: actiontypes.SET_MESSAGE });
    try {
      await messages(getState().config).setMessage(message);
    } catch (failure) {
      dispatch({ type: actiontypes.SET_MESSAGE_FAILURE, data: failure });
      showError(null, failure);
      return;
    }
    dispatch({ type: actiontypes.SET_MESSAGE_SUCCESS });
    dispatch(closeModal());
    const siteCache = globalThis.vokCore.Cache;
    siteCache?.addSiteVarnishUrl(location.pathname);
    void dispatch(initCache(siteCache?.getSiteCacheUrls() ?? []));
  };
}
