/*
 * Loads what would be ordered, in two ways that share one loader. One runs as a read under its own
 * action type; the other hands its caller a bare outcome. They differ in the text for a failure
 * without a reason.
 */
import { forCustomer } from "@app/actions/account/forCustomer";
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { checkout } from "@app/api/checkout";
import type { RootState } from "@app/reducer/reducers";
import { convertCheckoutSummaryData } from "@app/utils/checkoututils";
import type { CheckoutSummary } from "@core/checkout/CheckoutContent";
import { outcomeOf } from "@core/requests/outcome";
import { explainedBy } from "./explainedBy";

export function getCheckoutSummary(): AppRequest<CheckoutSummary> {
  return read({
    type: actiontypes.REQUEST_CHECKOUT_SUMMARY,
    send: (state) => loadSummary(state, "error.message.paymentFailed"),
  });
}

/** What would be ordered now. The store goes on with what the customer sees. */
export function askWhatIsOrdered(): AppRequest<CheckoutSummary> {
  return forCustomer((_dispatch, getState) =>
    outcomeOf(() => loadSummary(getState(), "error.message.checkoutStart"), getState().locale),
  );
}

/**
 * The handler is the second argument of `then`, so it explains a failed request only; an error
 * thrown by the conversion passes on as it is.
 */
const loadSummary = ({ config, locale }: RootState, failureCode: string): Promise<CheckoutSummary> =>
  checkout(config).getCheckoutSummary().then(convertCheckoutSummaryData, explainedBy(locale, failureCode));
