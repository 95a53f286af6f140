import type { ErrorDetails, ServerError } from "@core/transport/types";
import type { Text } from "@sandbox/texts/text";

/** The shop understood the request and says no; the customer reads the messages in the country's language. */
export class Refusal extends Error {
  constructor(
    readonly errors: (Omit<ServerError, "message"> & { message: Text })[],
    /** Tell the payment screens how to go on. */
    readonly codes: Pick<ErrorDetails, "interactionCode" | "returnCode"> = {},
  ) {
    super(errors[0]?.message.en);
  }
}

/** An answer with a failed HTTP status and exactly this body. */
export class FailedAnswer extends Error {
  constructor(
    readonly status: number,
    readonly body?: unknown,
  ) {
    super(`HTTP ${status}`);
  }
}

/** `what` names it for the developer, as in "product 12". */
export const notFound = (what: string) =>
  new FailedAnswer(404, { errors: [{ code: "NOT_FOUND", message: `No ${what}` }] });
