/*
 * Loads the payment modes for the device type through the shared read; an answer of null or
 * undefined becomes an empty object.
 */
import type { PaymentModesAnswer } from "@core/checkout/PaymentMode";
import { actionTypes } from "@shared/actionTypes";
import { payment } from "@shared/api/payment";
import { read, type SharedRequest } from "./requests";

export function getPaymentModesForDeviceType(): SharedRequest<PaymentModesAnswer> {
  return read({
    type: actionTypes.SHARED_GET_PAYMENTMODES_FOR_DEVICE_TYPE,
    send: async ({ config }) => (await payment(config).getPaymentModesForDeviceType()) ?? {},
  });
}
