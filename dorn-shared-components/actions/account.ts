/*
 * Ends the customer's session and loads the current user in the short form that the store keeps.
 */
import type { ShortUser } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { actionTypes } from "@shared/actionTypes";
import { account } from "@shared/api/account";
import { oauth } from "@shared/api/oauth";
import { extractDataFromUser } from "@shared/utils/extractDataFromUser";
import { openNotice } from "./openNotice";
import { read, type SharedRequest } from "./requests";
import { write } from "./writes";

export function logout(showNotice = false): SharedRequest {
  return async (dispatch, getState) => {
    const { config } = getState();
    const { isMobile } = environment();
    // The token is removed only after the session has ended; a failed logout keeps it, and neither
    // a new page nor a notice follows.
    async function send() {
      await endSession(config);
      if (isMobile) oauth(config).oAuthStorageHandler.removeOauthToken();
    }

    const outcome = await dispatch(write({ type: actionTypes.SHARED_LOGOUT, send }));
    if (outcome.state !== "done") return outcome;
    // `replace` leaves no history entry, so the back button doesn't return to the page that was
    // left.
    if (!isMobile) location.replace("/account");
    if (showNotice) {
      await dispatch(openNotice({ title: "notification.hint.title", text: "notification.logout.message" }));
    }
    return outcome;
  };
}

/** A refusal does no harm where the session has ended by itself. */
async function endSession(config: Config): Promise<void> {
  const api = account(config);
  try {
    await api.logout();
  } catch (failure) {
    // Only an anonymous user proves that the session is over. If this question fails too, `user`
    // is undefined and the logout's own failure is thrown, not the second one.
    const user = await api.getCurrentUser().catch(() => undefined);
    if (!user?.anonymous) throw failure;
  }
}

export function getCurrentUser(): SharedRequest<ShortUser> {
  return read({
    type: actionTypes.SHARED_GET_CURRENT_USER,
    send: async ({ config }) => extractDataFromUser(config, await account(config).getCurrentUser()),
  });
}
