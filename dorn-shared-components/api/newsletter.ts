/*
 * Signs an e-mail address up with a POST, for which the client first fetches a CSRF token.
 */
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function newsletter(config: Config) {
  const api = createApiForEndpoint("/newsletter", "v3", config);
  return { subscribeToNewsletter: (data: { email: string }) => api.post("/subscribe", { data }) };
}
