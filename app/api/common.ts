import type { InitialSessionData } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** Requests of the start and of the session. */
export function common(config: Config) {
  const api = createApiForEndpoint("", config);
  return {
    /** Shows that the back end answers. A writing request fetches its token itself. */
    getCSRFToken: () => api.get("csrftoken"),
    getInitialSessionData: () => api.get<InitialSessionData>("initialSessionData", { apiVersion: "v2" }),
  };
}
