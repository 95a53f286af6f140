import type { CheckoutOrder } from "@core/order/CheckoutOrder";

export interface PaymentStartRequest {
  successUrl: string;
  cancelUrl: string;
  failureUrl: string;
  redirectUrl: string;
  waitForCompletion: boolean;
  trackData: string;
}

/** The order that was placed, and where its payment goes on. */
export interface PaymentStartAnswer {
  orderCode?: string;
  /** The provider's page. */
  redirectUrl?: string;
  /** A provider's form, with the script that sends it. */
  htmlFragmentBody?: string;
  /** Why no payment could be started. */
  messages?: { text?: string }[];
}

export interface PaymentStatusRequest {
  /** As the device gives it back: digits alone are a number. */
  orderCode: string | number | null;
}

export interface PaymentStatusAnswer {
  order?: CheckoutOrder;
}
