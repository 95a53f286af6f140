import type { Failure } from "@core/requests/outcome";

/** The back end has failed a page, which may well exist. */
export class BackEndFailure extends Error {}

/** No answer, a late one, or one that says "broken" or "overloaded"; as opposed to a refusal. */
export const isOfBackEnd = ({ unanswered, status = 0 }: Failure) =>
  unanswered || status === 429 || status >= 500;
