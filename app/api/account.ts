import type { CurrentUser, SessionAnswer } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import type { Credentials } from "@shared/api/oauth";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function account(config: Config) {
  const api = createApiForEndpoint("/account", config);
  return {
    getSession: () => api.get<SessionAnswer>("checksession"),
    getCurrentUser: () => api.get<CurrentUser>("currentUser"),
    login: (credentials: Credentials) => api.post("login", { data: credentials }),
    logout: () => api.post("logout"),
  };
}
