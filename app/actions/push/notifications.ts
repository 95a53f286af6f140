/*
 * Turns a push message into a dialog and its id into a page. The dialog's button either asks the
 * back end for the target straight away or, for a guest, puts the id into the store and leads to
 * the account page. The answer becomes a route of the shop or an outside address in needsRedirect,
 * and getNotificationCms then goes there, unless the customer has moved on or the request has
 * failed.
 */
import { forCustomer } from "@app/actions/account/forCustomer";
import { closeModal, openModal } from "@app/actions/modal";
import { type AppRequest, read } from "@app/actions/requests";
import { showError } from "@app/actions/showError";
import { actiontypes } from "@app/actiontypes";
import { gush } from "@app/api/gush";
import type { ModalCallback } from "@app/reducer/modal";
import type { AppThunk } from "@app/reducer/reducers";
import { redirectTo, replaceUrl } from "@app/utils/historyutils";
import { currentVisit } from "@core/history/currentVisit";
import type { EnhancedHistory } from "@core/history/types";
import { sanitizeMessage } from "@core/markup/sanitizeMessage";
import type { PushMessage } from "@core/phoneBridge";
import type { Inbox, PushPayload } from "@core/push/types";
import { getRelativePath, isAbsoluteUrl } from "@core/urls/address";
import { openInNewWindow } from "@core/urls/openInNewWindow";
import { pathSegment } from "@core/urls/pathSegment";
import { writtenAddress } from "@core/urls/writtenAddress";

/** Shows a message in the dialog. Its button opens the target, for a guest after the login. */
export function showNotification(message: PushMessage): AppThunk {
  return (dispatch, getState) => {
    const callback: ModalCallback = (notificationId, history) => {
      dispatch(closeModal());
      // A message without an id has nothing to open, so its button only closes the dialog.
      if (!notificationId || !history) return;
      // Read when the button is pressed, so a login made while the dialog was open counts.
      if (getState().account.loggedIn) void dispatch(getNotificationCms(notificationId, history));
      else dispatch(openAfterLogin(notificationId, history));
    };
    const notification = normalizeNotificationData(message);
    dispatch(openModal({ title: notification.title, content: notification, callback }));
  };
}

/**
 * The title in additionalData wins over the message's own. Only null or undefined falls through to
 * the next choice, and both texts pass through sanitizeMessage before the dialog gets them.
 */
export function normalizeNotificationData({ title, message, additionalData }: PushMessage) {
  return {
    title: sanitizeMessage(additionalData?.title ?? title ?? ""),
    message: sanitizeMessage(message ?? ""),
    notificationId: additionalData?.notificationId,
  };
}

export const clearNotificationId = () => ({ type: actiontypes.CLEAR_NOTIFICATIONID });

export function getNotificationsAction(): AppRequest<Inbox> {
  return forCustomer(
    read({ type: actiontypes.REQUEST_NOTIFICATIONS, send: ({ config }) => gush(config).getNotifications() }),
  );
}

/** Opens what a message leads to. Its id comes encoded for a path. */
export function getNotificationCms(notificationId: string, history: EnhancedHistory): AppRequest<string> {
  return async (dispatch) => {
    // Must be taken before the request, as it is compared with the visit after the answer.
    const visit = currentVisit();
    const outcome = await dispatch(
      read({
        type: actiontypes.REQUEST_CMSPAGE_NOTIFICATION,
        // The target is worked out inside send, so that a code which makes needsRedirect throw
        // ends as a failed outcome and leads to the 404 page instead of rejecting the thunk.
        send: async ({ config }) =>
          needsRedirect(
            await gush(config).getNotificationCms(notificationId),
            config.get("baseHybrisImageUrl"),
          ),
      }),
    );
    // Whoever has gone on meanwhile is not led away from there.
    if (visit !== currentVisit()) return outcome;
    // An outdated outcome matches neither branch and moves nobody.
    if (outcome.state === "done") {
      if (isAbsoluteUrl(outcome.answer)) void openInNewWindow(outcome.answer);
      else redirectTo(history, outcome.answer);
    } else if (outcome.state === "failed") {
      // Without any answer the message may well exist, so the customer stays on the page and sees
      // the error; 404 is kept for requests that were answered.
      if (outcome.failure.unanswered) showError(null, outcome.failure);
      else replaceUrl(history, "/error/404");
    }
    return outcome;
  };
}

/** The path of the shop, or the outside address, that shows a target. Throws where the code can name nothing. */
export function needsRedirect({ className, code = "", url = "" }: PushPayload, fileHost?: string): string {
  const address = writtenAddress(url.replace(/^\/+/, "/"), fileHost);
  switch (className) {
    case "RESTProductDTO":
      return `/p/${pathSegment(code)}`;
    case "RESTThemesDTO":
      return "/themes";
    case "RESTThemeDTO":
      return `/themes/${pathSegment(code)}`;
    case "RESTCmsLinkComponentDTO":
      return isAbsoluteUrl(address) ? address : getRelativePath(address);
    default:
      return `/c/${pathSegment(code)}`;
  }
}

function openAfterLogin(notificationId: string, history: EnhancedHistory): AppThunk {
  return (dispatch) => {
    dispatch({ type: actiontypes.PUSH_NOTIFICATION_RECEIVED, data: notificationId });
    redirectTo(history, "account");
  };
}
