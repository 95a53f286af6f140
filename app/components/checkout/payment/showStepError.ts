import { convertServerErrorsToMessage, showError } from "@app/actions/showError";
import type { Outcome } from "@core/requests/outcome";

/** How the payment step tells that one of its requests has failed. */
export function showStepError({ state, failure }: Outcome) {
  if (state === "failed") showError("error.title.default", convertServerErrorsToMessage(failure, ""));
}
