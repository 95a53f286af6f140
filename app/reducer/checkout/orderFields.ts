/*
 * Keeps what the checkout receives once the steps are done: the summary, the answer to the payment
 * start and the order that the payment status reports. Two reducers read the same payment start
 * answer, one keeping it whole and the other just its HTML fragment. REQUEST_CHECKOUT_INIT_CLEAR
 * empties both of them and the order, while `enabledIntermediate` changes with its own action
 * alone.
 */
import { actiontypes } from "@app/actiontypes";
import { errorFactory, lastAnswerFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { CheckoutSummary } from "@core/checkout/CheckoutContent";
import type { PaymentStartAnswer } from "@core/checkout/PaymentStart";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import type { Reducer } from "@core/store/action";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_CHECKOUT_SUMMARY_SUCCESS: CheckoutSummary;
    REQUEST_PAYMENT_START_SUCCESS: PaymentStartAnswer;
    REQUEST_PAYMENT_STATUS_SUCCESS: { order: CheckoutOrder };
    ENABLE_INTERMEDIATE: boolean;
  }
}

const paymentStartData: Reducer<PaymentStartAnswer> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_PAYMENT_START_SUCCESS:
      return action.data;
    case actiontypes.REQUEST_PAYMENT_START_FAILURE:
    case actiontypes.REQUEST_CHECKOUT_INIT_CLEAR:
    // Handled here but not in `htmlFragmentBody`, so the fragment stays when the card data is
    // cleared.
    case actiontypes.CLEAR_CREDITCARD_DATA:
      return {};
    default:
      return state;
  }
};

/** The empty record until a payment is started; null when its answer has no fragment. */
const htmlFragmentBody: Reducer<string | Record<string, never> | null> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_PAYMENT_START_SUCCESS:
      // Redux's combineReducers throws when a reducer returns undefined, so a missing fragment has
      // to become null.
      return action.data.htmlFragmentBody ?? null;
    case actiontypes.REQUEST_PAYMENT_START_FAILURE:
    case actiontypes.REQUEST_CHECKOUT_INIT_CLEAR:
      // An empty object is truthy, so a reader must test for a string and not just for a value.
      return {};
    default:
      return state;
  }
};

/**
 * Takes the flag as it is sent, so the same action switches it on and off.
 */
const enabledIntermediate: Reducer<boolean> = (state = false, action) =>
  action.type === actiontypes.ENABLE_INTERMEDIATE ? action.data : state;

const order: Reducer<Partial<CheckoutOrder>> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_PAYMENT_STATUS_SUCCESS:
      // Replaces the order whole, so nothing of an earlier status answer is mixed into it.
      return action.data.order;
    // A failed status request also drops the order that an earlier one brought.
    case actiontypes.REQUEST_PAYMENT_STATUS_FAILURE:
    case actiontypes.REQUEST_CHECKOUT_INIT_CLEAR:
      return {};
    default:
      return state;
  }
};

/** From the summary to the thank-you page. */
export const orderFields = {
  checkoutSummaryData: lastAnswerFactory("REQUEST_CHECKOUT_SUMMARY"),
  checkoutSummaryLoading: loadingFactory("REQUEST_CHECKOUT_SUMMARY"),
  checkoutSummaryError: errorFactory("REQUEST_CHECKOUT_SUMMARY", { type: "server" }),
  paymentStartData,
  htmlFragmentBody,
  paymentStartLoading: loadingFactory("REQUEST_PAYMENT_START"),
  paymentStartError: errorFactory("REQUEST_PAYMENT_START"),
  enabledIntermediate,
  order,
  paymentStatusLoading: loadingFactory("REQUEST_PAYMENT_STATUS"),
  paymentStatusError: errorFactory("REQUEST_PAYMENT_STATUS"),
  registrationByOrderLoading: loadingFactory("REQUEST_REGISTRATION_BY_ORDER"),
  registrationByOrderError: errorFactory("REQUEST_REGISTRATION_BY_ORDER", { type: "server" }),
};
