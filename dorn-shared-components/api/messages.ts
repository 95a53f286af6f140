/*
 * Saves a text edited in place by a PUT to the endpoint itself; the path stays empty because the
 * key travels in the body.
 */
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";
import { getCSRFToken } from "./csrf";

/** A text that an editor has changed in place. */
export interface EditedMessage {
  key: string;
  message: string;
  context: "CLIENT_MOBILE";
}

export function messages(config: Config) {
  const api = createApiForEndpoint("/messages", "v2", config);
  return {
    setMessage: (data: EditedMessage) => getCSRFToken(api, config, { data }, "", "put", "v2"),
  };
}
