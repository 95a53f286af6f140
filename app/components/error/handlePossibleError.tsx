import { isEmpty } from "@core/values/isEmpty";
import { Error404 } from "./Error404";

/** The not-found page in place of a screen whose request has failed; nothing while there is no error. */
export function handlePossibleError(error: unknown) {
  // A thrown error has no fields that count.
  return error instanceof Error || !isEmpty(error) ? <Error404 /> : undefined;
}
