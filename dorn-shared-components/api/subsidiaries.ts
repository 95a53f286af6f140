/*
 * Builds the client for the list of subsidiaries, which is read from the v2 interface and may be
 * undefined.
 */
import type { Config } from "@core/configuration/configuration";
import type { SubsidiariesAnswer } from "@core/stores/Subsidiary";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function subsidiaries(config: Config) {
  const api = createApiForEndpoint("/subsidiaries", "v2", config);
  return { getSubsidiaries: () => api.get<SubsidiariesAnswer | undefined>("") };
}
