import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { isUnavailable, isUnavailableOrLate, openErrorPage } from "@core/transport/outcome";
import { send } from "@core/transport/send";
import type { Operation, RequestMethod, RequestResult, RestClient } from "@core/transport/types";
import { tokenOwner } from "@shared/utils/SSRLocalStorage";
import { hasTokenError, oauth } from "./oauth";
import {
  type ApiVersion,
  type CallOptions,
  describeRequest,
  type Endpoint,
  type RequestOptions,
  readResult,
  relativeUrlOf,
} from "./restRequest";

export interface Api extends RestClient<RequestOptions> {
  /** Resolves with the answer's headers. */
  options: (path: string, options?: RequestOptions) => Promise<Record<string, string>>;
}

/** Renewals of the access token that one call may cause. */
const maxTokenRequests = 4;

/**
 * The shared package's client for one endpoint of the back end. A call resolves with the answer's payload. It
 * rejects with a record that lists the back end's `errors`, with the transport failure when the back end has
 * said nothing, or with nothing when the access token could not be renewed.
 */
export function createApiForEndpoint(endpoint: string, version: ApiVersion = "v2", config: Config): Api {
  const target: Endpoint = { endpoint, version, config };
  const write =
    (method: RequestMethod): Operation<RequestOptions> =>
    async (path, options = {}) =>
      readResult(await request(target, method, path, await withToken(target, options)));

  return {
    get: async (path, options = {}) => readResult(await request(target, "GET", path, options)),
    post: write("POST"),
    put: write("PUT"),
    del: write("DELETE"),
    options: async (path, options = {}) => {
      const result = await request(target, "OPTIONS", path, options);
      readResult(result);
      return result.answer?.header ?? {};
    },
  };
}

/** Leaves a phone's shop for its error page; the desktop shop has none. */
export function redirectToError500(): void {
  if (environment().isMobile) openErrorPage();
}

async function withToken({ version, config }: Endpoint, options: RequestOptions): Promise<CallOptions> {
  const { tokenVersion = version === "v3" ? "v3" : "v2" } = options;
  return tokenVersion ? { ...options, token: await getCSRFToken(config, tokenVersion) } : options;
}

async function request(
  target: Endpoint,
  method: RequestMethod,
  path: string,
  options: CallOptions,
): Promise<RequestResult> {
  if (method === "GET" && !options.hasSecretAddress) {
    globalThis.vokCore?.Cache?.addSiteCacheUrl(relativeUrlOf(target, path, options));
  }

  const description = describeRequest(target, method, path, options);
  const result = await send(description);
  if (!result.failure) return result;

  const { tokenRequestTry = 0 } = options;
  if (tokenRequestTry >= maxTokenRequests) {
    return Promise.reject({ errors: [{ code: "shared.service.unavailable" }], unanswered: true });
  }
  if (target.version === "v3" && hasTokenError(result.failure)) {
    const hasStarted = await renewToken(target.config);
    return request(target, method, path, {
      ...options,
      tokenRequestTry: hasStarted ? tokenRequestTry + 1 : tokenRequestTry,
    });
  }
  if (isUnavailableOrLate(result.failure)) refreshSession(target, description.url);
  return result;
}

/** By the owner of the token: a server asks for many shops at once. */
const runningRenewals = new Map<string, Promise<void>>();

/**
 * One renewal serves every call that is refused while it runs; afterwards they go out again in the order in
 * which they failed. Resolves with whether this call has started the renewal.
 */
async function renewToken(config: Config): Promise<boolean> {
  const owner = tokenOwner(config);
  const running = runningRenewals.get(owner);
  if (running) return running.then(() => false);

  const renewal = oauth(config)
    .handleAccessTokenError()
    .catch((failure) => {
      if (isUnavailable(failure)) redirectToError500();
      return Promise.reject();
    })
    .finally(() => runningRenewals.delete(owner));
  runningRenewals.set(owner, renewal);
  await renewal;
  return true;
}

/** Asking for a CSRF token renews the back end's session; when that fails too, the back end is down. */
function refreshSession({ version, config }: Endpoint, failedUrl: string) {
  if (/csrf\/?token/.test(failedUrl)) return redirectToError500();
  if (version === "oauth") return;
  getCSRFToken(config, version).catch(() => undefined);
}

function getCSRFToken(config: Config, version: ApiVersion): Promise<unknown> {
  return createApiForEndpoint("", version, config).get(version === "v3" ? "/csrf/token" : "/csrftoken");
}
