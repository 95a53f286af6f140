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
        .then(convertCheckoutSummaryData)
        .then(requireGoods)
        .catch(explainedBy(locale, "error.message.paymentFailed")),
  });
}

/** The order button buys what the back end holds, so a summary that shows none of it has failed. */
function requireGoods(summary: CheckoutSummary): CheckoutSummary {
  if (!summary.subOrders?.some(({ entries }) => entries?.length))
    throw new Error("The summary lists no goods");
  return summary;
}
