import type { Locale } from "@core/locale/locale";
import { readableFailure } from "@core/requests/outcome";
import { valueAt } from "@core/values/valueAt";

/** For `catch`: a failure for which the back end gives no reason is told with the text of this code. */
export const explainedBy =
  (locale: Locale, messageCode: string) =>
  (reason: unknown): never => {
    const failure = readableFailure(reason, locale);
    const [first, ...others] = valueAt(reason, "errors.0") ? failure.errors : [];
    throw { ...failure, errors: [{ message: locale.getMessage(messageCode), ...first }, ...others] };
  };
