/*
 * Keeps the phone's registration for push messages in step with the customer's wish, across the
 * plugin, local storage, the store and the back end. Initialising hooks up the plugin, whose
 * registration event brings the device id and then subscribes. Unsubscribing drops the plugin
 * first and undoes the rest afterwards. Both share pushNotificationPlugin, which lives outside the
 * store and so belongs to the whole page.
 */
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { gush } from "@app/api/gush";
import type { AppThunk, RootState } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { type PushOptions, type PushRegistration, phoneBridge } from "@core/phoneBridge";
import { readableFailure } from "@core/requests/outcome";
import { storage } from "@core/storage/storage";
import { delay } from "es-toolkit";
import { showNotification } from "./notifications";
import { hasPermission, storeSwitch, waitUntilPermissionAccepted } from "./permission";

/** Some phones never say that they have unregistered. The back end then still stops sending. */
const PATIENCE = 5000;

/** The phone's registration for push messages, while there is one. */
let pushNotificationPlugin: PushRegistration | undefined;

/** Switches push messages on or off as the customer's permission says now. */
export function followPermission(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    if (await hasPermission()) dispatch(initPushNotificationsAction());
    else await dispatch(unsubscribeAction());
  };
}

/** Registers the phone; once it has an id, later calls only renew its subscription at the back end. */
export function initPushNotificationsAction(): AppThunk {
  return (dispatch, getState) => {
    const { config, push } = getState();
    // A plugin with neither an id nor a registration under way, as after a failed start, falls
    // through and is set up anew.
    if (pushNotificationPlugin && (push.deviceId || push.loading)) return void dispatch(subscribeAction());

    const plugin = phoneBridge()?.push?.init(pushOptions(config));
    pushNotificationPlugin = plugin;
    // Leaves before INIT_PUSH_DEVICE_ID, since without a plugin no event would ever follow it.
    if (!plugin) return;

    dispatch({ type: actiontypes.INIT_PUSH_DEVICE_ID });
    plugin.on("notification", (message) => {
      dispatch(showNotification(message));
      plugin.finish();
    });
    plugin.on("registration", ({ registrationId }) => {
      storage.local().set("push.deviceId", registrationId);
      // Must come before subscribeAction, which reads the id from the store and gives up without
      // one.
      dispatch({ type: actiontypes.INIT_PUSH_DEVICE_ID_SUCCESS, data: registrationId });
      void dispatch(subscribeAction());
    });
    plugin.on("error", (error) => dispatch(failToStart(error)));
  };
}

/** Has the customer's messages sent to this phone. */
export function subscribeAction(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (!getState().account.loggedIn) return;
    // Has to precede the wait: except on an iPhone, hasPermission reads this very switch, and one
    // left off would use up all the pauses and fail.
    storeSwitch(true);
    try {
      await waitUntilPermissionAccepted();
    } catch (reason) {
      return dispatch(failToStart(reason));
    }

    // Without an id the phone's registration is still to come, and subscribes again.
    const { deviceId } = getState().push;
    if (!deviceId) return;
    const { state } = await dispatch(
      write({
        type: actiontypes.REQUEST_REGISTER_PUSH_DEVICE,
        key: deviceId,
        send: ({ config }) => gush(config).registerDevice(deviceId),
        failureShownBy: "caller",
      }),
    );
    if (state === "done") storeSwitch(true);
    // A device the back end does not know must not look subscribed, so the stored id goes and the
    // switch turns off.
    if (state === "failed") forgetDevice();
  };
}

export function unsubscribeAction(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const plugin = pushNotificationPlugin;
    // Cleared before anything is awaited, so a second call finds no plugin and sends nothing, and
    // a later start registers afresh.
    pushNotificationPlugin = undefined;
    storeSwitch(false);
    dispatch({ type: actiontypes.DISABLE_PUSH_NOTIFICATIONS });
    // With nothing registered since the page was loaded, the switch and the store are all that
    // changes.
    if (!plugin) return;

    const send = async ({ config }: RootState) => {
      const unregistered = new Promise<void>((resolve) => plugin.unregister(resolve));
      // Whichever comes first, the phone's reply or the time limit, the back end is asked next.
      await Promise.race([unregistered, delay(PATIENCE)]);
      await gush(config).removeAllDevices();
    };
    const { state } = await dispatch(
      write({ type: actiontypes.REQUEST_REMOVE_PUSH, send, failureShownBy: "caller" }),
    );
    if (state === "done") forgetDevice();
    // The back end may still be sending to this device, so the switch goes back on and the stored
    // id is kept.
    if (state === "failed") storeSwitch(true);
  };
}

/**
 * Serves plugin errors as well as a permission that never came, and words the reason in the
 * customer's language.
 */
function failToStart(reason: unknown): AppThunk {
  return (dispatch, getState) => {
    dispatch({
      type: actiontypes.INIT_PUSH_DEVICE_ID_FAILURE,
      data: readableFailure(reason, getState().locale),
    });
  };
}

function forgetDevice() {
  storage.local().remove("push.deviceId");
  storeSwitch(false);
}

function pushOptions(config: Config): PushOptions {
  // Only the leading number counts, so 4.4.2 gives 4 and the older icon. A missing version gives
  // NaN, which is not below 5, and so the material icon.
  const androidVersion = Number.parseInt(phoneBridge()?.device.version ?? "", 10);
  return {
    ios: { sound: true, vibration: true, badge: true, clearBadge: true },
    android: {
      senderID: config.get("pushNotifications.androidSenderId"),
      icon: androidVersion < 5 ? "icon" : "material",
      iconColor: config.get("pushIconColor"),
    },
  };
}
