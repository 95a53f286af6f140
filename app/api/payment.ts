/*
 * Starts a payment and asks for its status, both as writing requests that carry their data in the
 * body.
 */
import type {
  PaymentStartAnswer,
  PaymentStartRequest,
  PaymentStatusAnswer,
  PaymentStatusRequest,
} from "@core/checkout/PaymentStart";
import type { Config } from "@core/configuration/configuration";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function payment(config: Config) {
  const api = createApiForEndpoint("/payment", config);
  return {
    // onSend runs after the token has arrived and just before the start request; if the token
    // request fails, it is not called.
    start: (data: PaymentStartRequest, onSend: () => void) =>
      api.post<PaymentStartAnswer>("start", { data, onSend }),
    getPaymentStatus: (data: PaymentStatusRequest) => api.post<PaymentStatusAnswer>("status", { data }),
  };
}
