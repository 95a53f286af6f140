import type { ServerError } from "@core/transport/types";
import { valueAt } from "@core/values/valueAt";

/** The context of errors that the shared package has made itself. */
const SHARED_CONTEXT = "SHARED";

/** An error of the shared package, as its slices keep it. */
export interface ReducerError extends Omit<ServerError, "code"> {
  code: string;
  /** Whether the shared error list shows it to the customer. */
  display: boolean;
  title?: string;
  titleKey?: string;
  messageKey?: string;
  /** What an outside service has answered. */
  reason?: string;
  /** The answer or input that was not what its reader expected. */
  unexpectedData?: unknown;
  /** Of a failed request. */
  url?: string;
  originalError?: unknown;
  context: string;
}

export type ErrorFields = Partial<ReducerError> & { response?: unknown };

/** Throws on every error that does not come from the given context. */
export function validateError(
  error: unknown,
  context = SHARED_CONTEXT,
): asserts error is ErrorFields & { context: string } {
  if (valueAt(error, "context") !== context) throw error;
}

export function createError<Fields extends ErrorFields>(fields: Fields): Fields & { context: string } {
  return { ...fields, context: SHARED_CONTEXT };
}

/** Turns what an action has caught into the error that its slice keeps; a foreign error is thrown on. */
export function createReducerError(
  error: unknown,
  extra: Partial<ReducerError> = {},
  context = SHARED_CONTEXT,
): ReducerError {
  validateError(error, context);
  const reducerError = { code: "shared.error.unknown.catched", display: false, ...error, ...extra };

  const { status, response } = error;
  if (!status || typeof response !== "object" || !response) return reducerError;
  const originalError = valueAt(response, "error");
  const url = valueAt(originalError, "url");
  return {
    ...reducerError,
    code: error.code || `shared.error.api.${status}`,
    originalError,
    status,
    url: typeof url === "string" ? url : undefined,
  };
}
