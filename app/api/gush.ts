/*
 * Registers phones for push messages and reads the messages that have arrived, all below "/gush".
 */
import type { Config } from "@core/configuration/configuration";
import { phoneBridge } from "@core/phoneBridge";
import type { Inbox, PushPayload } from "@core/push/types";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** The customer's push messages, and the register of the phones that receive them. */
export function gush(config: Config) {
  const api = createApiForEndpoint("/gush", config);
  // Read once when the api is created. Without a phone bridge, or without a platform on it,
  // registrations go to "IOS".
  const platform = (phoneBridge()?.platformId ?? "ios").toUpperCase();
  return {
    registerDevice: (deviceId: string) => api.put(`registration/${platform}/${pathSegment(deviceId)}`),
    removeAllDevices: () => api.del("registration"),
    getNotifications: () => api.get<Inbox>("inbox"),
    // The id arrives encoded, so it is decoded first and not encoded twice. A malformed percent
    // sequence throws at the call, before any promise exists.
    getNotificationCms: (encodedId: string) =>
      api.get<PushPayload>(`notification/${pathSegment(decodeURIComponent(encodedId))}`),
  };
}
