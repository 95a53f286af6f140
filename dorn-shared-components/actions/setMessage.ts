import { outcomeOf } from "@core/requests/outcome";
import type { EditedMessage } from "@core/texts/EditedMessage";
import { messages } from "@shared/api/messages";
import { clearVarnish } from "./clearVarnish";
import { showErrors } from "./errors";
import { closeModal } from "./modal";
import type { SharedRequest } from "./requests";

/** Saves an edited text and reloads the page with it; a failure is listed under the editor, which stays open. */
export function setMessage(message: EditedMessage): SharedRequest {
  return async (dispatch, getState) => {
    const { config, locale } = getState();
    const outcome = await outcomeOf(() => messages(config).setMessage(message), locale);
    if (outcome.failure) {
      dispatch(showErrors(outcome.failure));
      return outcome;
    }
    dispatch(closeModal());
    const siteCache = globalThis.vokCore.Cache;
    siteCache?.addSiteVarnishUrl(location.pathname);
    // The text is saved; a cache that stays as it was only shows it later.
    await dispatch(clearVarnish(siteCache?.getSiteVarnishUrls() ?? [])).catch(() => undefined);
    return outcome;
  };
}
