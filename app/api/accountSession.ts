import type { CurrentUser, SessionAnswer } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** The part of the account's api that every start of the shop needs. */
export function accountSession(config: Config) {
  const api = createApiForEndpoint("/account", config);
  return {
    getSession: () => api.get<SessionAnswer>("checksession"),
    getCurrentUser: () => api.get<CurrentUser>("currentUser"),
    logout: () => api.post("logout"),
  };
}
