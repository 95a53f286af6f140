import { phoneBridge } from "@core/phoneBridge";
import { storage } from "@core/storage/storage";
import { delay } from "es-toolkit";

const PAUSE = 2000;
const MOST_PAUSES = 10;

/** Whether the customer lets this device receive push messages: by the iPhone's settings, else by the app's switch. */
export async function hasPermission(): Promise<boolean> {
  const phone = phoneBridge();
  if (phone?.platformId !== "ios") return storage.local().get("push.disabled") !== true;
  return phone.notificationPermission?.isEnabled().catch(() => false) ?? false;
}

export function storeSwitch(isOn: boolean) {
  storage.local().set("push.disabled", !isOn);
}

/** An iPhone asks its owner first, and tells nobody when they have answered. */
export async function waitUntilPermissionAccepted(): Promise<void> {
  for (let pauses = 0; !(await hasPermission()); pauses++) {
    if (pauses === MOST_PAUSES) return Promise.reject("Too many retries");
    await delay(PAUSE);
  }
}
