/*
 * Asks for the complete list of brochures with one GET below "/brochures", at the default mobile
 * v1 address.
 */
import type { BrochureList } from "@core/brochures/types";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function brochures(config: Config) {
  const api = createApiForEndpoint("/brochures", config);
  return { getAll: () => api.get<BrochureList>("all") };
}
