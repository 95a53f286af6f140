import { isEmpty } from "@core/values/isEmpty";
import { valueAt } from "@core/values/valueAt";
import { Error404 } from "./Error404";
import { ShopUnreachable } from "./ShopUnreachable";

/**
 * The page in place of a screen whose request has failed, given the failure of its outcome or slice: "not found",
 * or "try again" where nobody has answered it. Nothing while there is no failure.
 */
export function handlePossibleError(failure: unknown) {
  if (valueAt(failure, "unanswered")) return <ShopUnreachable />;
  // A thrown error has no fields that count.
  return failure instanceof Error || !isEmpty(failure) ? <Error404 /> : undefined;
}
