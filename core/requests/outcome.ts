import type { Locale } from "@core/locale/locale";
import {
  type ErrorDetails,
  REST_TIMEOUT_ERROR,
  type RequestFailure,
  type ServerError,
} from "@core/transport/types";

/** Why a request has failed, in a form that forms and dialogs can show. */
export interface Failure extends ErrorDetails, Partial<RequestFailure> {
  /** Never empty. */
  errors: ServerError[];
}

/**
 * How a request has ended. One is outdated when another has taken its place: there is nothing left to do for its
 * caller. It ends when that other one does, and names its failure, since that is what the store shows.
 */
export type Outcome<Answer = unknown> =
  | { state: "done"; answer: Answer; failure?: undefined }
  | { state: "failed"; answer?: undefined; failure: Failure }
  | { state: "outdated"; answer?: undefined; failure?: Failure };

/** Never rejects: whatever `send` throws is the failure. */
export async function outcomeOf<Answer>(
  send: () => Promise<Answer>,
  locale: Locale,
): Promise<Outcome<Answer>> {
  try {
    return { state: "done", answer: await send() };
  } catch (reason) {
    return { state: "failed", failure: readableFailure(reason, locale) };
  }
}

/** A reason that lists no errors, such as a lost connection, gets the default text as its only error. */
export function readableFailure(reason: unknown, locale: Locale): Failure {
  const { errors, ...details }: Partial<Failure> = detailsOf(reason);
  const hasErrors = Array.isArray(errors) && errors.length > 0;
  return {
    ...details,
    errors: hasErrors ? errors : [{ message: locale.getMessage("error.message.default") }],
  };
}

/** Whether a form can show the failure beside what is wrong. */
export const namesField = ({ errors }: Failure) => errors.some(({ field, subject }) => field || subject);

function detailsOf(reason: unknown): object {
  if (reason === REST_TIMEOUT_ERROR) return { message: reason, unanswered: true };
  if (typeof reason === "string") return { message: reason };
  // Whoever trips over an answer could not read it. A fault of the shop's own looks the same, so the log tells of both.
  const unanswered = reason instanceof TypeError && { unanswered: true };
  if (unanswered) console.error(reason);
  // A copy of an error would lose its message.
  if (reason instanceof Error) return { ...reason, ...unanswered, message: reason.message };
  // The clients throw nothing where an answer has no body.
  return reason ?? { unanswered: true };
}
