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
    start: (data: PaymentStartRequest) => api.post<PaymentStartAnswer>("start", { data }),
    getPaymentStatus: (data: PaymentStatusRequest) => api.post<PaymentStatusAnswer>("status", { data }),
  };
}
