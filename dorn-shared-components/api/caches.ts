import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";
import { getCSRFToken } from "./csrf";

/** A run of the back end that refreshes its cached answers. */
export interface CacheTask {
  uid: string;
  /** "FINISHED" once the answers are fresh. */
  state: string;
}

export function caches(config: Config) {
  const api = createApiForEndpoint("/caches", "v3", config);
  const post = <Answer>(path: string, data: object) =>
    getCSRFToken<Answer>(api, config, { data }, path, "post", "v3");
  return {
    /** The paths are sent in Base64. */
    initCache: (uris: string[]) => post<CacheTask>("/init", { cacheName: "", uris }),
    checkCacheTask: (uid: string) =>
      createApiForEndpoint("/tasks", "v3", config).get<Pick<CacheTask, "state">>(`/${uid}`),
    clearVarnish: (uris: string[]) => post("/varnish/ban", { uris }),
  };
}
