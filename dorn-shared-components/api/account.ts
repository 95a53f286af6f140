/*
 * Reads the current user and opens or ends a session at the account endpoint. The requests share
 * one api object, built from the config passed in.
 */
import type { CurrentUser } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";
import type { Credentials } from "./oauth";

export function account(config: Config) {
  const api = createApiForEndpoint("/account", "v1", config);
  return {
    getCurrentUser: () => api.get<CurrentUser>("/currentUser"),
    login: (credentials: Credentials) => api.post("/login", { data: credentials }),
    logout: () => api.post("/logout", { data: {} }),
  };
}
