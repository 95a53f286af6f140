import { readableFailure } from "@core/requests/readableFailure";
import { type EditedMessage, messages } from "@shared/api/messages";
import type { SharedThunk } from "@shared/reducers/reducers";
import { clearVarnish } from "./clearVarnish";
import { showErrors } from "./errors";
import { closeModal } from "./modal";

/** Saves an edited text and reloads the page with it; a failure is listed under the editor, which stays open. */
export function setMessage(message: EditedMessage): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config, locale } = getState();
    try {
      await messages(config).setMessage(message);
    } catch (failure) {
      dispatch(showErrors(readableFailure(failure, locale)));
      return;
    }
    dispatch(closeModal());
    const siteCache = globalThis.vokCore.Cache;
    siteCache?.addSiteVarnishUrl(location.pathname);
    // The text is saved; a cache that stays as it was only shows it later.
    await dispatch(clearVarnish(siteCache?.getSiteVarnishUrls() ?? [])).catch(() => undefined);
  };
}
