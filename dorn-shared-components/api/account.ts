import type { CurrentUser } from "@core/account/types";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";
import { getCSRFToken } from "./csrf";
import type { Credentials } from "./oauth";

export function account(config: Config) {
  const api = createApiForEndpoint("/account", "v1", config);
  const post = (path: string, data: object) => getCSRFToken(api, config, { data }, path, "post", "v2");
  return {
    getCurrentUser: () => api.get<CurrentUser>("/currentUser"),
    login: (credentials: Credentials) => post("/login", credentials),
    logout: () => post("/logout", {}),
  };
}
