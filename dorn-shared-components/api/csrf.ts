import type { Config } from "@core/configuration/configuration";
import { type Api, createApiForEndpoint, csrfTokenPath } from "./createApiForEndpoint";
import type { ApiVersion, RequestOptions } from "./restRequest";

/** Fetches a fresh CSRF token of the given version and makes the writing call with it. */
export async function getCSRFToken<Answer = unknown>(
  api: Api,
  config: Config,
  options: RequestOptions,
  path: string,
  method: "post" | "put" | "del",
  version: ApiVersion,
): Promise<Answer> {
  const token = await createApiForEndpoint("", version, config).get(csrfTokenPath(version));
  return api[method]<Answer>(path, { ...options, token });
}
