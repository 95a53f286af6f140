import type { Locale } from "@core/locale/locale";
import type { ErrorDetails } from "@core/transport/types";
import { get } from "es-toolkit/compat";

/**
 * A failure that forms and dialogs can show. One that lists no errors, such as a lost connection, gets the
 * default text as its only error, so that nothing a customer has sent fails in silence.
 */
export function readableFailure(failure: unknown, locale: Locale): ErrorDetails {
  const errors: unknown = get(failure, "errors");
  const hasErrors = Array.isArray(errors) && errors.length > 0;
  return {
    ...(typeof failure === "object" ? failure : {}),
    errors: hasErrors ? errors : [{ message: locale.getMessage("error.message.default") }],
  };
}
