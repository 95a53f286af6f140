import { explainedBy } from "@app/actions/checkout/explainedBy";
import { isRefusal } from "@app/api/createApiForEndpoint";
import type { Locale } from "@core/locale/locale";
import { readableFailure } from "@core/requests/outcome";

export const ORDER_UNKNOWN = "error.message.orderUnknown";
export const PAYMENT_FAILED = "error.message.paymentFailed";

/** For `catch`: whoever is told that their payment has failed pays again, so only the back end may say that. */
export const explainedAsPayment =
  (locale: Locale) =>
  (reason: unknown): never => {
    const failure = readableFailure(reason, locale);
    if (isRefusal(failure)) return explainedBy(locale, PAYMENT_FAILED)(reason);
    const message = locale.getMessage(ORDER_UNKNOWN, locale.getMessage("error.message.default"));
    throw { ...failure, errors: [{ message }] };
  };
