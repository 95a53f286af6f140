import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { checkout } from "@app/api/checkout";
import { convertCheckoutSummaryData } from "@app/utils/checkoututils";
import type { CheckoutSummary } from "@core/checkout/CheckoutContent";
import { explainedBy } from "./explainedBy";

export function getCheckoutSummary(): AppRequest<CheckoutSummary> {
  return read({
    type: actiontypes.REQUEST_CHECKOUT_SUMMARY,
    send: ({ config, locale }) =>
      checkout(config)
        .getCheckoutSummary()
        .then(convertCheckoutSummaryData, explainedBy(locale, "error.message.paymentFailed")),
  });
}
