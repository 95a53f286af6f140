import type { Config } from "@core/configuration/configuration";
import type { Feature } from "@core/configuration/feature";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** The back end's feature switches. */
export function configuration(config: Config) {
  const api = createApiForEndpoint("/configuration", "v3", config);
  return {
    getAllFeatures: () => api.get<{ features: Feature[] }>("/features-config"),
    // Answers with the one feature itself, whereas the request for all of them wraps its list in
    // an object under "features".
    getFeature: (code: string) => api.get<Feature>(`/features-config/${code}`),
  };
}
