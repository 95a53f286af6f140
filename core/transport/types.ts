/** One entry of a failed answer's error list. */
export interface ServerError {
  code?: string;
  /** May hold markup. */
  message?: string;
  /** The form field that the entry belongs to. */
  field?: string;
  type?: string;
  subject?: string;
  /** The HTTP status, written into the first entry of a failed answer. */
  status?: number;
}

/** The error part of a failed answer, and what a failed call rejects with. */
export interface ErrorDetails {
  errors?: ServerError[];
  interactionCode?: string;
  returnCode?: string;
}

/** The back end's envelope; answers of the third API generation come without it. */
export interface RestResponse<Data = unknown> {
  success?: boolean;
  data?: Data;
  errorDetails?: ErrorDetails;
}

export type RequestMethod = "GET" | "POST" | "PUT" | "DELETE" | "OPTIONS" | "HEAD";

export type RequestBody =
  | { kind: "json"; data: unknown }
  | { kind: "form"; data: Record<string, unknown> }
  | { kind: "multipart"; data: Record<string, unknown>; files: Record<string, File | Blob> };

export interface RequestDescription {
  method: RequestMethod;
  url: string;
  params?: Record<string, unknown>;
  headers?: Record<string, string>;
  body?: RequestBody;
  /** Read the answer as a binary. */
  binary?: boolean;
  /** For a record that is sent back, or whose `null` has a meaning. Elsewhere `null` counts as absent. */
  keepNulls?: boolean;
  /** A file that anybody may read: another host shows it only to a request without cookies. */
  publicFile?: boolean;
}

export interface Answer {
  status: number;
  /** Status 2xx. */
  ok: boolean;
  /** Content type without parameters. */
  type: string;
  header: Record<string, string>;
  /** Parsed JSON, text or binary; absent when the answer has none. */
  body?: unknown;
}

/** A request that did not succeed: no answer, or a failed HTTP status. */
export interface RequestFailure {
  message: string;
  status?: number;
  /**
   * What was asked is still open: no answer came, or that of a server in trouble, or none that can be read. Nothing
   * then counts as empty, not found, logged out, refused or ordered.
   */
  unanswered?: true;
  /** Present when the back end answered at all. */
  response?: Answer & { error: { url: string; message: string; status: number } };
}

/** What a request that ran out of time fails with. */
export const REST_TIMEOUT_ERROR = "RestTimeoutError";

export type RequestResult =
  | { answer: Answer; failure?: undefined }
  | { answer?: Answer; failure: RequestFailure | typeof REST_TIMEOUT_ERROR };

/** Resolves with the answer's payload, which the caller names. */
export type Operation<Options> = <Answer = unknown>(path: string, options?: Options) => Promise<Answer>;

/** The client for one endpoint of the back end. The writing operations fetch their CSRF token first. */
export interface RestClient<Options> {
  get: Operation<Options>;
  post: Operation<Options>;
  put: Operation<Options>;
  del: Operation<Options>;
}
