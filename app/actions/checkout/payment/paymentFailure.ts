import { explainedBy } from "@app/actions/checkout/explainedBy";
import { isRefusal } from "@app/api/createApiForEndpoint";
import type { Locale } from "@core/locale/locale";
import { readableFailure } from "@core/requests/outcome";

export const PAYMENT_FAILED = "error.message.paymentFailed";

/**
 * In the place of any text that would make a customer who has paid order again. A back end that lacks it has at least
 * the customer service's.
 */
export function orderUnknownText(locale: Locale): string {
  const service = ["cart.info.text1", "cart.info.phoneText", "cart.info.email"];
  return locale.getMessage(
    "error.message.orderUnknown",
    service.map((code) => locale.getMessage(code)).join(" "),
  );
}

/** For `catch`: whoever is told that their payment has failed pays again, so only the back end may say that. */
export const explainedAsPayment =
  (locale: Locale) =>
  (reason: unknown): never => {
    const failure = readableFailure(reason, locale);
    if (isRefusal(failure)) return explainedBy(locale, PAYMENT_FAILED)(reason);
    throw { ...failure, errors: [{ message: orderUnknownText(locale) }] };
  };
