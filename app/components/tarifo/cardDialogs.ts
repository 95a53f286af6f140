import { convertServerErrorsToMessage, showError } from "@app/actions/showError";
import { accountSession } from "@app/api/accountSession";
import { isRefusal } from "@app/api/createApiForEndpoint";
import type { Config } from "@core/configuration/configuration";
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

/** The same for a card that a customer links to their account, unless it is their session that has run out. */
export async function showLinkFailure(config: Config, locale: Locale, failure: Failure) {
  const session = await accountSession(config)
    .getSession()
    .catch(() => undefined);
  if (session?.loggedIn === false) showFirstError(failure);
  else showPairFailure(locale, failure);
}

export function showFirstError({ errors }: Failure) {
  showError(null, errors[0]?.message);
}
