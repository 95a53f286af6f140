import type { CurrentUser, SessionAnswer } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import type { Credentials } from "@shared/api/oauth";
import { common } from "./common";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function account(config: Config) {
  const api = createApiForEndpoint("/account", config);
  const post = async (path: string, data: object) =>
    api.post(path, { data, token: await common(config).getCSRFToken() });
  return {
    getSession: () => api.get<SessionAnswer>("checksession"),
    getCurrentUser: () => api.get<CurrentUser>("currentUser"),
    login: (credentials: Credentials) => post("login", credentials),
    logout: () => post("logout", {}),
  };
}
