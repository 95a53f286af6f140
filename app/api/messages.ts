import type { Config } from "@core/configuration/configuration";
import { common } from "./common";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** A text that an editor has changed in place. */
export interface EditedMessage {
  /** The code that the lookup uses, with its prefix. */
  key: string;
  message: string;
  context: "CLIENT_MOBILE";
}

export function messages(config: Config) {
  const api = createApiForEndpoint("/messages", config);
  return {
    setMessage: async (message: EditedMessage) =>
      api.put("", { data: message, token: await common(config).getCSRFToken() }),
  };
}
