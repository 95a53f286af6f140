import type { Config } from "@core/configuration/configuration";
import { phoneBridge } from "@core/phoneBridge";
import { common } from "./common";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** The back end's register of phones that receive the customer's push messages. */
export function gush(config: Config) {
  const api = createApiForEndpoint("/gush", config);
  const { getCSRFToken } = common(config);
  const platform = (phoneBridge()?.platformId ?? "ios").toUpperCase();
  return {
    registerDevice: async (deviceId: string) =>
      api.put(`registration/${platform}/${deviceId}`, { data: {}, token: await getCSRFToken() }),
    removeAllDevices: async () => api.del("registration", { data: {}, token: await getCSRFToken() }),
  };
}
