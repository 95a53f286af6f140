import type { Config } from "@core/configuration/configuration";
import { setDeviceTypeHeaders } from "@core/device/osUtils";
import { envelopeOf, payloadOfAnswer } from "@core/transport/outcome";
import type {
  ErrorDetails,
  RequestBody,
  RequestDescription,
  RequestFailure,
  RequestMethod,
  RequestResult,
} from "@core/transport/types";
import { OAuthStorageHandler } from "@shared/utils/OAuthStorageHandler";

/** The generations of the back end's interface, and the token endpoint of its authorization server. */
export type ApiVersion = "v1" | "v2" | "v3" | "oauth";

/** What the clients of one endpoint have in common. */
export interface Endpoint {
  endpoint: string;
  version: ApiVersion;
  config: Config;
}

export interface RequestOptions {
  data?: object;
  params?: Record<string, unknown>;
  /** Where a writing request gets its CSRF token: "v3" for a client of that version, else "v2". Null: none. */
  tokenVersion?: "v2" | "v3" | null;
  /** For a record that is sent back, or whose `null` has a meaning. */
  keepNulls?: boolean;
  /** Sends `data` and `files` as a multipart body. */
  multipart?: boolean;
  /** Each file goes under its key. */
  files?: Record<string, File | Blob>;
  /** The answer is a file to download. */
  getFile?: boolean;
  /** The address holds a credential, and stays out of the list of what a screen has loaded. */
  hasSecretAddress?: boolean;
  /** Replaces the configured base and leaves the version prefix out. */
  baseUrl?: string;
  /** "desktop" unless given, on phones too. */
  deviceType?: string;
}

/** What the client adds to the options of its caller. */
export interface CallOptions extends RequestOptions {
  /** The answer of the CSRF token request. */
  token?: unknown;
  /** How often the access token has been renewed for this call. */
  tokenRequestTry?: number;
}

/** The address below the back end's base, as the site cache knows it. */
export function relativeUrlOf(
  { endpoint, version, config }: Endpoint,
  path: string,
  { baseUrl, deviceType = "desktop" }: RequestOptions,
): string {
  if (baseUrl || version === "oauth") return `${endpoint}${path}`;
  if (version === "v3") return `/api/v3/${config.get("baseSite") ?? ""}${endpoint}${path}`;
  return `/rest/${deviceType}/${version}${endpoint}${path}`;
}

export function describeRequest(
  target: Endpoint,
  method: RequestMethod,
  path: string,
  options: CallOptions,
): RequestDescription {
  const { version, config } = target;
  const request: RequestDescription = {
    method,
    url: `${options.baseUrl || config.get("baseUrl") || ""}${relativeUrlOf(target, path, options)}`,
    params: options.params,
    headers: {},
    body: bodyOf(version, options),
    binary: options.getFile,
    keepNulls: options.keepNulls,
  };
  if (version === "v3") {
    const accessToken = new OAuthStorageHandler(config).getAccessToken();
    request.headers = { Authorization: `Bearer ${accessToken}` };
  }
  if (options.token) {
    request.headers = { ...request.headers, "X-CSRF-TOKEN": csrfHeader(version, options.token) };
  }
  setDeviceTypeHeaders(request);
  return request;
}

function csrfHeader(version: ApiVersion, token: unknown): string {
  if (version !== "v3") return JSON.stringify(token);
  return typeof token === "object" && token && "csrfToken" in token ? String(token.csrfToken) : "";
}

function bodyOf(
  version: ApiVersion,
  { data, multipart, files = {} }: RequestOptions,
): RequestBody | undefined {
  if (!data) return undefined;
  if (version === "oauth") return { kind: "form", data: { ...data } };
  if (multipart) return { kind: "multipart", data: { ...data }, files };
  return { kind: "json", data };
}

/** The answer's payload; what a call fails with is thrown. */
export function readResult<Answer>({ answer, failure }: RequestResult): Answer {
  const body = answer?.body;
  if (typeof failure === "object" && isFilled(body)) throw withStatus(body, failure);
  if (failure) throw failure;
  if (answer?.type === "text/html" && body) throw webPageFailure;

  const { success, errorDetails } = envelopeOf(body);
  if (success === false) throw errorDetails;
  return payloadOfAnswer(body);
}

/** The page of a proxy or a login in between: the back end has not done what it was asked. */
const webPageFailure: RequestFailure = {
  message: "A web page came in place of the answer",
  unanswered: true,
};

function isFilled(body: unknown): body is ErrorDetails {
  return typeof body === "object" && !!body && Object.keys(body).length > 0;
}

/** The status of a failed answer travels in its first error. */
function withStatus(body: ErrorDetails, { status, unanswered }: RequestFailure): ErrorDetails {
  const details = unanswered ? { ...body, unanswered } : body;
  if (!Array.isArray(details.errors)) return details;
  const [first, ...others] = details.errors;
  return typeof first === "object" ? { ...details, errors: [{ ...first, status }, ...others] } : details;
}
