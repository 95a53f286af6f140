import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** A run of the back end that refreshes its cached answers. */
export interface CacheTask {
  uid: string;
  /** "FINISHED" once the answers are fresh. */
  state: string;
}

export function caches(config: Config) {
  const api = createApiForEndpoint("/caches", "v3", config);
  return {
    /** The paths are sent in Base64. */
    initCache: (uris: string[]) => api.post<CacheTask>("/init", { data: { cacheName: "", uris } }),
    checkCacheTask: (uid: string) =>
      createApiForEndpoint("/tasks", "v3", config).get<Pick<CacheTask, "state">>(`/${uid}`),
    clearVarnish: (uris: string[]) => api.post("/varnish/ban", { data: { uris } }),
  };
}
