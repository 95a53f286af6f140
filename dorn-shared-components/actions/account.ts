import type { CurrentUser, ShortUser } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { readableFailure } from "@core/requests/readableFailure";
import { actionTypes } from "@shared/actionTypes";
import { account } from "@shared/api/account";
import { type Credentials, oauth } from "@shared/api/oauth";
import type { SharedThunk } from "@shared/reducers/reducers";
import { createElement } from "react";
import { showErrors } from "./errors";
import { openModal } from "./modal";
import { storeUserToken } from "./userToken";

export function login(credentials: Credentials): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config, locale } = getState();
    const api = account(config);
    dispatch({ type: actionTypes.SHARED_LOGIN });
    try {
      await api.login(credentials);
      void dispatch(getCurrentUser());
      if (environment().isMobile) await storeUserToken(config, credentials, api.logout);
    } catch (failure) {
      dispatch({ type: actionTypes.SHARED_LOGIN_FAILURE, data: readableFailure(failure, locale) });
      return;
    }
    dispatch({ type: actionTypes.SHARED_LOGIN_SUCCESS });
    if (!environment().isMobile) reloadAtRatings();
  };
}

/** The desktop's product page, where customers log in to rate. */
function reloadAtRatings() {
  location.hash = "ratings";
  location.reload();
}

export function logout(showNotice = false): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config, locale } = getState();
    dispatch({ type: actionTypes.SHARED_LOGOUT });
    try {
      await account(config).logout();
    } catch (failure) {
      const data = readableFailure(failure, locale);
      dispatch({ type: actionTypes.SHARED_LOGOUT_FAILURE, data });
      dispatch(showErrors(data));
      return;
    }
    if (environment().isMobile) oauth(config).oAuthStorageHandler.removeOauthToken();
    dispatch({ type: actionTypes.SHARED_LOGOUT_SUCCESS });
    if (!environment().isMobile) location.replace("/account");
    if (showNotice) await dispatch(showLogoutNotice());
  };
}

function showLogoutNotice(): SharedThunk<Promise<void>> {
  return async (dispatch) => {
    // biome-ignore lint/style/noRestrictedImports: a dialog's body is loaded by the action that opens it.
    const { default: Message } = await import("@shared/components/text/Message");
    const block = (code: string, className: string) =>
      createElement(Message, { code, className, tagName: "div" });
    dispatch(
      openModal({
        title: block("notification.hint.title", "headline -h2 _ta-center"),
        content: block("notification.logout.message", "_ta-center"),
      }),
    );
  };
}

export function getCurrentUser(): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { config } = getState();
    dispatch({ type: actionTypes.SHARED_GET_CURRENT_USER });
    try {
      const data = extractDataFromUser(config, await account(config).getCurrentUser());
      dispatch({ type: actionTypes.SHARED_GET_CURRENT_USER_SUCCESS, data });
    } catch (failure) {
      dispatch({ type: actionTypes.SHARED_GET_CURRENT_USER_FAILURE, data: failure });
    }
  };
}

/** The user's name and contact data are those of their first address in the shop's country. */
export function extractDataFromUser(config: Config, user: CurrentUser): ShortUser {
  const { anonymous, alias = "", uid, inlineEditEnabled, addressManagement } = user;
  const countryCode = config.get("countryCode")?.toLowerCase();
  const address = addressManagement?.addresses?.find(({ country }) => country?.toLowerCase() === countryCode);
  return {
    anonymous,
    alias,
    ...(address && {
      firstname: address.firstname,
      lastname: address.lastname,
      postalcode: address.postalcode,
      town: address.town,
      phone1: address.phone1,
    }),
    ...(!anonymous && { email: uid, inlineEditEnabled }),
  };
}
