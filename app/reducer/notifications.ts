/*
 * Keeps the received notifications together with one error and one loading flag. The error and the
 * flag cover two requests, the inbox and the CMS page of a notification, whereas the list follows
 * the inbox request alone.
 */
import { actiontypes } from "@app/actiontypes";
import { loadingFactory } from "@app/utils/reducerFactories";
import type { Inbox, InboxEntry } from "@core/push/types";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_NOTIFICATIONS_SUCCESS: Inbox;
  }
}

const notifications: Reducer<InboxEntry[] | null> = (state = null, action) => {
  // An inbox without a list is stored as null, the same value as before the first answer and after
  // a failure.
  if (action.type === actiontypes.REQUEST_NOTIFICATIONS_SUCCESS)
    return action.data.notificationsReceived ?? null;
  return action.type === actiontypes.REQUEST_NOTIFICATIONS_FAILURE ? null : state;
};

const error: Reducer<Failure | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_NOTIFICATIONS_FAILURE:
    case actiontypes.REQUEST_CMSPAGE_NOTIFICATION_FAILURE:
      return action.data;
    // The start or success of either request clears the error, even one that the other request
    // left behind.
    case actiontypes.REQUEST_NOTIFICATIONS:
    case actiontypes.REQUEST_NOTIFICATIONS_SUCCESS:
    case actiontypes.REQUEST_CMSPAGE_NOTIFICATION:
    case actiontypes.REQUEST_CMSPAGE_NOTIFICATION_SUCCESS:
      return null;
    default:
      return state;
  }
};

export const notificationsReducer = combineReducers({
  notifications,
  error,
  loading: loadingFactory(actiontypes.REQUEST_NOTIFICATIONS, actiontypes.REQUEST_CMSPAGE_NOTIFICATION),
});
