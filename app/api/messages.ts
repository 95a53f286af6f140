/*
 * Saves an edited text with a PUT to "/messages" itself, since the empty path adds no segment.
 */
import type { Config } from "@core/configuration/configuration";
import type { EditedMessage } from "@core/texts/EditedMessage";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function messages(config: Config) {
  const api = createApiForEndpoint("/messages", config);
  return { setMessage: (data: EditedMessage) => api.put("", { data }) };
}
