import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** The customer's session as the back end knows it when the shop starts. */
export interface InitialSessionData {
  loggedIn: boolean;
  cartItemCount: number;
  wishlistItemCount: number;
  reservationItemCount: number;
}

/** Requests of the start, and the tokens that every writing request of the app needs. */
export function common(config: Config) {
  const api = createApiForEndpoint("", config);
  return {
    /** For writing requests of version "v1"; passed on as `token`. */
    getCSRFToken: () => api.get("csrftoken"),
    getCSRFTokenV2: () => api.get("csrftoken", { apiVersion: "v2" }),
    getInitialSessionData: () => api.get<InitialSessionData>("initialSessionData", { apiVersion: "v2" }),
  };
}
