import { closeModal, openModal } from "@app/actions/modal";
import { write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { gush } from "@app/api/gush";
import type { AppThunk } from "@app/reducer/reducers";
import type { Config } from "@core/configuration/configuration";
import { sanitizeMessage } from "@core/markup/sanitizeMessage";
import { type PushOptions, type PushRegistration, phoneBridge } from "@core/phoneBridge";
import { readableFailure } from "@core/requests/outcome";
import { storage } from "@core/storage/storage";

declare module "@core/store/action" {
  interface ActionData {
    INIT_PUSH_DEVICE_ID_SUCCESS: string;
  }
}

/** The phone's registration for push messages, while there is one. */
let registration: PushRegistration | undefined;
let deviceId: string | undefined;

/** Whether the customer lets this device receive push messages. */
export async function hasPermission(): Promise<boolean> {
  const phone = phoneBridge();
  if (phone?.platformId !== "ios") return storage.local().get("push.disabled") !== true;
  return phone.notificationPermission?.isEnabled().catch(() => false) ?? false;
}

/** Registers the phone once; later calls only renew its subscription at the back end. */
export function initPushNotificationsAction(): AppThunk<void> {
  return (dispatch, getState) => {
    if (registration) {
      dispatch(subscribeAction());
      return;
    }
    registration = phoneBridge()?.push?.init(pushOptions(getState().config));
    if (!registration) return;

    dispatch({ type: actiontypes.INIT_PUSH_DEVICE_ID });
    registration.on("notification", ({ title, message, additionalData }) => {
      const notification = {
        ...additionalData,
        title: sanitizeMessage(additionalData?.title ?? title ?? ""),
        message: sanitizeMessage(message ?? ""),
      };
      const callback = () => dispatch(closeModal());
      dispatch(openModal({ title: notification.title, content: notification, callback }));
      registration?.finish();
    });
    registration.on("registration", ({ registrationId }) => {
      deviceId = registrationId;
      dispatch({ type: actiontypes.INIT_PUSH_DEVICE_ID_SUCCESS, data: registrationId });
      dispatch(subscribeAction());
    });
    registration.on("error", (error) =>
      dispatch({
        type: actiontypes.INIT_PUSH_DEVICE_ID_FAILURE,
        data: readableFailure(error, getState().locale),
      }),
    );
  };
}

/** Has the customer's messages sent to this phone. */
export function subscribeAction(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { account, config } = getState();
    const id = deviceId;
    if (!account.loggedIn || !id) return;
    await dispatch(
      write({
        type: actiontypes.REQUEST_REGISTER_PUSH_DEVICE,
        key: id,
        send: () => gush(config).registerDevice(id),
        failureShownBy: "caller",
      }),
    );
  };
}

export function unsubscribeAction(): AppThunk<void> {
  return (dispatch, getState) => {
    dispatch({ type: actiontypes.DISABLE_PUSH_NOTIFICATIONS });
    if (!registration) return;

    dispatch({ type: actiontypes.REQUEST_REMOVE_PUSH });
    registration.unregister(() =>
      gush(getState().config)
        .removeAllDevices()
        .then(
          () => dispatch({ type: actiontypes.REQUEST_REMOVE_PUSH_SUCCESS }),
          (error) =>
            dispatch({
              type: actiontypes.REQUEST_REMOVE_PUSH_FAILURE,
              data: readableFailure(error, getState().locale),
            }),
        ),
    );
    registration = undefined;
  };
}

function pushOptions(config: Config): PushOptions {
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
