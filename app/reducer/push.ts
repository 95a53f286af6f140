/*
 * Tracks the push registration of the device, with one error and one loading flag for its three
 * requests, and the message that was received last until it is cleared. The device id and the
 * enabled flag start from local storage in the browser and follow the actions from then on.
 * Nothing here writes back to storage.
 */
import { actiontypes } from "@app/actiontypes";
import { loadingFactory } from "@app/utils/reducerFactories";
import { environment } from "@core/environment";
import type { Failure } from "@core/requests/outcome";
import { storage } from "@core/storage/storage";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    INIT_PUSH_DEVICE_ID_SUCCESS: string;
    PUSH_NOTIFICATION_RECEIVED: string;
  }
}

/**
 * Storage is read only in the browser. During server rendering, or when nothing is stored, the id
 * is null.
 */
function initialDeviceIdState(): string | null {
  // One of digits only comes back as a number.
  return environment().isSSR
    ? null
    : (storage.local().get<string | number>("push.deviceId")?.toString() ?? null);
}

/**
 * Only a stored true switches push off: a missing entry or false counts as enabled. On the server
 * the result is false without a look at storage.
 */
const initialEnabledState = () => !environment().isSSR && storage.local().get("push.disabled") !== true;

/**
 * The default is evaluated when the reducer is called with undefined, not when the module loads,
 * so storage is read at that moment.
 */
const deviceId: Reducer<string | null> = (state = initialDeviceIdState(), action) => {
  switch (action.type) {
    case actiontypes.INIT_PUSH_DEVICE_ID_SUCCESS:
      return action.data;
    // A failed registration discards the id, and enabled becomes false on the same action.
    case actiontypes.REQUEST_REGISTER_PUSH_DEVICE_FAILURE:
    case actiontypes.REQUEST_REMOVE_PUSH_SUCCESS:
      return null;
    default:
      return state;
  }
};

const error: Reducer<Failure | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.INIT_PUSH_DEVICE_ID_FAILURE:
    case actiontypes.REQUEST_REGISTER_PUSH_DEVICE_FAILURE:
    case actiontypes.REQUEST_REMOVE_PUSH_FAILURE:
      return action.data;
    // Among the starting actions only that of a registration clears the error; those of the other
    // two requests leave it.
    case actiontypes.REQUEST_REGISTER_PUSH_DEVICE:
    case actiontypes.REQUEST_REGISTER_PUSH_DEVICE_SUCCESS:
    case actiontypes.REQUEST_REMOVE_PUSH_SUCCESS:
      return null;
    default:
      return state;
  }
};

const enabled: Reducer<boolean> = (state = initialEnabledState(), action) => {
  switch (action.type) {
    case actiontypes.REQUEST_REGISTER_PUSH_DEVICE_SUCCESS:
    // If the removal fails, push counts as enabled again, even after DISABLE_PUSH_NOTIFICATIONS
    // had set it to false. The device id is kept in that case as well.
    case actiontypes.REQUEST_REMOVE_PUSH_FAILURE:
      return true;
    case actiontypes.REQUEST_REGISTER_PUSH_DEVICE_FAILURE:
    case actiontypes.DISABLE_PUSH_NOTIFICATIONS:
    case actiontypes.REQUEST_REMOVE_PUSH_SUCCESS:
      return false;
    default:
      return state;
  }
};

/** The message whose target waits for a login, encoded for a path. */
const notificationId: Reducer<string | null> = (state = null, action) => {
  if (action.type === actiontypes.PUSH_NOTIFICATION_RECEIVED) return action.data;
  return action.type === actiontypes.CLEAR_NOTIFICATIONID ? null : state;
};

export const pushReducer = combineReducers({
  deviceId,
  error,
  loading: loadingFactory(
    actiontypes.INIT_PUSH_DEVICE_ID,
    actiontypes.REQUEST_REGISTER_PUSH_DEVICE,
    actiontypes.REQUEST_REMOVE_PUSH,
  ),
  enabled,
  notificationId,
});
