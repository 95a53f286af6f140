import type { AddressRecord } from "@core/account/types";
import type { CartEntry, Costs } from "@core/basket/Basket";
import type { Subsidiary } from "@core/stores/Subsidiary";

/** An order as the payment status tells it, or a reservation that was placed. */
export interface CheckoutOrder extends Costs {
  code: string;
  entries: CartEntry[];
  subOrders?: CheckoutSubOrder[];
  paymentAddress?: AddressRecord;
  /** Where a reservation is picked up. */
  selectedStore?: Subsidiary;

  /** Such as "CREATED", "CANCELLED", "ON_VALIDATION" or "ERROR", in any case. */
  orderStatus?: string;
  /** "PAID" or "NOTPAID", in any case. */
  paymentStatus?: string;
  paymentInfo?: { paymentCode?: string };
  unsuccessfulPaymentAttempts?: PaymentAttempt[];
  /** The total under the name by which the payment status tells it. */
  totalPrice?: number;
}

/** The positions of an order that reach the customer together. */
export interface CheckoutSubOrder {
  code: string;
  entries?: CartEntry[];
  deliveryInfo?: {
    /** In days; below 0 while nobody knows. */
    deliveryTime?: number;
    deliveryTitle?: string;
    deliveryTimeText?: string;
  };
}

export interface PaymentAttempt {
  /** Code of the payment mode. */
  payment: string;
  /** A message code. */
  errorMessage: string;
}
