/*
 * Keeps two lists of payment modes, the general one and the one for a device type, each with its
 * loading flag and error. One factory builds both list reducers.
 */
import type { PaymentMode, PaymentModesAnswer } from "@core/checkout/PaymentMode";
import type { Reducer } from "@core/store/action";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_PAYMENTMODES_SUCCESS: PaymentModesAnswer;
    SHARED_GET_PAYMENTMODES_FOR_DEVICE_TYPE_SUCCESS: PaymentModesAnswer;
  }
}

const ALL = "SHARED_GET_PAYMENTMODES";
const FOR_DEVICE = "SHARED_GET_PAYMENTMODES_FOR_DEVICE_TYPE";

const modesOf =
  (request: typeof ALL | typeof FOR_DEVICE): Reducer<PaymentMode[]> =>
  (state = [], action) => {
    // The first request name is a prefix of the second, so whole action types are compared. The
    // const assertion keeps the literal type that narrows action.data.
    if (action.type === (`${request}_SUCCESS` as const)) return action.data.paymentModes ?? [];
    return action.type === `${request}_FAILURE` ? [] : state;
  };

export const paymentReducer = combineReducers({
  paymentModes: modesOf(ALL),
  getPaymentModesLoading: loadingFactory(ALL),
  getPaymentModesError: errorFactory(ALL),
  paymentModesForDeviceType: modesOf(FOR_DEVICE),
  getPaymentModesForDeviceTypeLoading: loadingFactory(FOR_DEVICE),
  getPaymentModesForDeviceTypeError: errorFactory(FOR_DEVICE),
});
