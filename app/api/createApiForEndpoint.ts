import { trackError } from "@app/utils/trackingutils";
import { isSiteCacheBlacklistedUrl } from "@app/utils/urlutils";
import type { Config } from "@core/configuration/configuration";
import { setDeviceTypeHeaders } from "@core/device/osUtils";
import { environment } from "@core/environment";
import { envelopeOf, isUnavailableOrLate, openErrorPage, payloadOfAnswer } from "@core/transport/outcome";
import { isJsonType, send } from "@core/transport/send";
import type {
  ErrorDetails,
  Operation,
  RequestDescription,
  RequestMethod,
  RequestResult,
  RestClient,
  RestResponse,
} from "@core/transport/types";

export interface RequestOptions {
  /** Second segment of the version prefix; "mobile" unless given. */
  deviceType?: string | null;
  /** "v1" unless given; null asks below the plain base address. */
  apiVersion?: "v1" | "v2" | null;
  /** The body of a writing request; an empty record unless given. */
  data?: object;
  params?: Record<string, unknown>;
  /** Where a writing request gets its CSRF token; the call's own version unless given. Null: no token, no body. */
  tokenVersion?: "v1" | "v2" | null;
  /** For a record that is sent back, or whose `null` has a meaning. */
  keepNulls?: boolean;
  allowNoResponseBody?: boolean;
  /** The address holds a credential, and stays out of the list of what a screen has loaded. */
  hasSecretAddress?: boolean;
  /** Called when a writing request has its token and leaves: before that, nothing has been asked for. */
  onSend?: () => void;
}

/** With the answer of the CSRF token request. */
type CallOptions = RequestOptions & { token?: unknown };

/** What the payload of a failed payment says about going on. */
type PaymentCodes = Pick<ErrorDetails, "interactionCode" | "returnCode">;

export type Api = RestClient<RequestOptions>;

/**
 * The app's client for one endpoint of the back end. A call resolves with the answer's payload and rejects
 * with the back end's `ErrorDetails`, with the transport failure, or with nothing when the body is missing.
 */
export function createApiForEndpoint(endpoint: string, config: Config): Api {
  const get: Operation<RequestOptions> = (path, options = {}) => call("GET", endpoint, path, options, config);
  const write =
    (method: RequestMethod): Operation<RequestOptions> =>
    async (path, options = {}) => {
      const callOptions = await withToken(options, config);
      options.onSend?.();
      return call(method, endpoint, path, callOptions, config);
    };

  return { get, post: write("POST"), put: write("PUT"), del: write("DELETE") };
}

/** Whether the back end has answered and said no: only such a failure is given the payment codes' places. */
export const isRefusal = (failure: ErrorDetails) => "returnCode" in failure;

async function withToken(options: RequestOptions, config: Config): Promise<CallOptions> {
  const { data = {}, apiVersion, tokenVersion = apiVersion ?? "v1" } = options;
  if (!tokenVersion) return options;
  const token = await call("GET", "", "csrftoken", { apiVersion: tokenVersion }, config);
  return { ...options, data, token };
}

async function call<Answer>(
  method: RequestMethod,
  endpoint: string,
  path: string,
  options: CallOptions,
  config: Config,
): Promise<Answer> {
  const relativeUrl = [versionPrefix(options, config), endpoint, path].map(toSegment).join("");
  if (method === "GET" && !options.hasSecretAddress) addToSiteCache(relativeUrl, config);

  const request = describeRequest(method, `${config.get("baseUrl") ?? ""}${relativeUrl}`, options);
  const result = await send(request);

  const body = jsonBody(result);
  const isMissing = body === undefined && !options.allowNoResponseBody;
  if (result.failure || isMissing) {
    if (!environment().isSSR) {
      if (isUnavailableOrLate(result.failure)) refreshSession(request.url, options, config);
      trackError(config, { message: failureText(result.failure), source: "page" });
    }
    return Promise.reject(result.failure);
  }

  const envelope = envelopeOf<PaymentCodes>(body);
  if (envelope.success === false) {
    const details = errorDetailsOf(envelope);
    if (!environment().isSSR) trackServerErrors(details, config);
    return Promise.reject(details);
  }
  return payloadOfAnswer(body);
}

function versionPrefix({ apiVersion = "v1", deviceType = "mobile" }: RequestOptions, config: Config): string {
  if (apiVersion === "v1") return `m/${deviceType}/${config.get("countryCode")}/v1`;
  if (apiVersion === "v2") return `rest/${deviceType}/v2`;
  return "";
}

function toSegment(piece: string): string {
  return piece && `/${piece.replace(/^\/+/, "")}`;
}

function addToSiteCache(relativeUrl: string, config: Config) {
  if (environment().isSSR || isSiteCacheBlacklistedUrl(config, relativeUrl)) return;
  globalThis.vokCore?.Cache?.addSiteCacheUrl(relativeUrl);
}

function describeRequest(
  method: RequestMethod,
  url: string,
  { params, data, token, keepNulls }: CallOptions,
): RequestDescription {
  const request: RequestDescription = { method, url, params, keepNulls };
  if (data) {
    request.headers = { "X-CSRF-TOKEN": JSON.stringify(token) };
    request.body = { kind: "json", data };
  }
  setDeviceTypeHeaders(request);
  return request;
}

/** A web page in place of the answer counts as no answer. */
function jsonBody({ answer }: RequestResult): unknown {
  return answer && isJsonType(answer.type) ? (answer.body ?? undefined) : undefined;
}

/** Asking for a CSRF token renews the back end's session; when that fails too, the back end is down. */
function refreshSession(failedUrl: string, { deviceType, apiVersion }: RequestOptions, config: Config) {
  if (failedUrl.includes("csrftoken")) return openErrorPage();
  createApiForEndpoint("", config)
    .get("csrftoken", { deviceType, apiVersion })
    .catch(() => undefined);
}

function failureText(failure: RequestResult["failure"]): string {
  return typeof failure === "object" ? failure.message : (failure ?? "");
}

function errorDetailsOf({ errorDetails, data }: RestResponse<PaymentCodes>): ErrorDetails {
  return { ...errorDetails, interactionCode: data?.interactionCode, returnCode: data?.returnCode };
}

function trackServerErrors({ errors = [] }: ErrorDetails, config: Config) {
  for (const { code, message = "" } of errors) {
    if (code?.toUpperCase() === "ERROR") trackError(config, { message, source: "page" });
  }
}
