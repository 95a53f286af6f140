import type { ShortUser } from "@core/account/types";
import { environment } from "@core/environment";
import { loadModule } from "@core/loadModule";
import { actionTypes } from "@shared/actionTypes";
import { account } from "@shared/api/account";
import { oauth } from "@shared/api/oauth";
import type { SharedThunk } from "@shared/reducers/reducers";
import { extractDataFromUser } from "@shared/utils/extractDataFromUser";
import { createElement } from "react";
import { openModal } from "./modal";
import { read, type SharedRequest, write } from "./requests";

export function logout(showNotice = false): SharedRequest {
  return async (dispatch, getState) => {
    const { config } = getState();
    const { isMobile } = environment();
    async function send() {
      await account(config).logout();
      if (isMobile) oauth(config).oAuthStorageHandler.removeOauthToken();
    }

    const outcome = await dispatch(write({ type: actionTypes.SHARED_LOGOUT, send }));
    if (outcome.state !== "done") return outcome;
    if (!isMobile) location.replace("/account");
    if (showNotice) await dispatch(showLogoutNotice());
    return outcome;
  };
}

function showLogoutNotice(): SharedThunk<Promise<void>> {
  return async (dispatch) => {
    // biome-ignore lint/style/noRestrictedImports: a dialog's body is loaded by the action that opens it.
    const text = await loadModule(() => import("@shared/components/text/Message"));
    if (!text) return;
    const block = (code: string, className: string) =>
      createElement(text.default, { code, className, tagName: "div" });
    dispatch(
      openModal({
        title: block("notification.hint.title", "headline -h2 _ta-center"),
        content: block("notification.logout.message", "_ta-center"),
      }),
    );
  };
}

export function getCurrentUser(): SharedRequest<ShortUser> {
  return read({
    type: actionTypes.SHARED_GET_CURRENT_USER,
    send: async ({ config }) => extractDataFromUser(config, await account(config).getCurrentUser()),
  });
}
