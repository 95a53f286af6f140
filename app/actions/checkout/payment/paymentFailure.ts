import { explainedBy } from "@app/actions/checkout/explainedBy";
import type { Locale } from "@core/locale/locale";
import { type Failure, readableFailure } from "@core/requests/outcome";

export const ORDER_UNKNOWN = "error.message.orderUnknown";
export const PAYMENT_FAILED = "error.message.paymentFailed";

/** Whether the back end has given no verdict of its own, so that the order may have gone through all the same. */
export const isInconclusive = ({ unanswered, status = 0 }: Failure) => Boolean(unanswered) || status >= 400;

/** For `catch`: whoever is told that their payment has failed pays again, so only the back end may say that. */
export const explainedAsPayment =
  (locale: Locale) =>
  (reason: unknown): never => {
    const failure = readableFailure(reason, locale);
    if (!isInconclusive(failure)) return explainedBy(locale, PAYMENT_FAILED)(reason);
    const message = locale.getMessage(ORDER_UNKNOWN, locale.getMessage("error.message.default"));
    throw { ...failure, errors: [{ message }] };
  };
