/*
 * Builds the client that reads payment modes: the full list, the list for the device type, or one
 * mode by its code.
 */
import type { PaymentMode, PaymentModesAnswer } from "@core/checkout/PaymentMode";
import type { Config } from "@core/configuration/configuration";
import { pathSegment } from "@core/urls/pathSegment";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function payment(config: Config) {
  const api = createApiForEndpoint("/paymentModes", "v3", config);
  return {
    // The empty path addresses the endpoint itself.
    getPaymentModes: () => api.get<PaymentModesAnswer | undefined>(""),
    getPaymentModesForDeviceType: () => api.get<PaymentModesAnswer | undefined>("/getForDeviceType"),
    getPaymentMode: (code: string) => api.get<PaymentMode | undefined>(`/${pathSegment(code)}`),
  };
}
