import { convertServerErrorsToMessage, showError } from "@app/actions/showError";
import { isRefusal } from "@app/api/createApiForEndpoint";
import type { Locale } from "@core/locale/locale";
import type { Failure } from "@core/requests/outcome";
import type { ErrorDetails } from "@core/transport/types";

export function showLoginFailure(failure: ErrorDetails) {
  showError("error.title.default", convertServerErrorsToMessage(failure, ""));
}

/** Whatever the back end says against a name and a number, the customer is told that they don't match. */
export function showPairFailure(locale: Locale, failure: Failure) {
  if (!isRefusal(failure)) return showError();
  showError("error.title.wrongTarifoCredentials", locale.getMessage("error.message.wrongTarifoCredentials"));
}

export function showFirstError({ errors }: Failure) {
  showError(null, errors[0]?.message);
}
