import type { Config } from "@core/configuration/configuration";
import { phoneBridge } from "@core/phoneBridge";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** The back end's register of phones that receive the customer's push messages. */
export function gush(config: Config) {
  const api = createApiForEndpoint("/gush", config);
  const platform = (phoneBridge()?.platformId ?? "ios").toUpperCase();
  return {
    registerDevice: (deviceId: string) => api.put(`registration/${platform}/${deviceId}`),
    removeAllDevices: () => api.del("registration"),
  };
}
