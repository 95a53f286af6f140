/*
 * Sends an edited text through write and goes on only when that ends as "done": it then closes the
 * dialog and starts the cache refresh. After another outcome neither happens, and the caller gets
 * that outcome back.
 */
import { initCache } from "@app/actions/caches";
import { closeModal } from "@app/actions/modal";
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { messages } from "@app/api/messages";
import type { EditedMessage } from "@core/texts/EditedMessage";

/** Saves an edited text and has the caches refreshed, so that the new text is served. */
export function setMessage(message: EditedMessage): AppRequest {
  return async (dispatch) => {
    const outcome = await dispatch(
      write({
        type: actiontypes.SET_MESSAGE,
        key: message.key,
        entry: message,
        send: ({ config }) => messages(config).setMessage(message),
      }),
    );
    if (outcome.state !== "done") return outcome;

    dispatch(closeModal());
    const siteCache = globalThis.vokCore.Cache;
    siteCache?.addSiteVarnishUrl(location.pathname);
    // Not awaited, so the caller has its outcome while the refresh may still run.
    void dispatch(initCache(siteCache?.getSiteCacheUrls() ?? []));
    return outcome;
  };
}
