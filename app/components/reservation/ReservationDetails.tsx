/*
 * Prints three facts of a placed order: its code, the codes of its sub-orders and the customer's
 * email.
 */
import Message from "@app/components/common/Message";
import type { AddressRecord } from "@core/account/types";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";

interface ReservationDetailsProps {
  user?: Partial<AddressRecord>;
  /** The placed reservation. */
  reservationCart?: Partial<CheckoutOrder>;
}

/** The numbers to name in the store, and where the confirmation goes. */
export function ReservationDetails({ user = {}, reservationCart: order = {} }: ReservationDetailsProps) {
  // Both props default to `{}`, so a missing order still gives the labels with blank values.
  // Sub-orders coded A and B read "A, B".
  return (
    <div className="contentbox reservation-details">
      <p>
        <Message tagName="b" code="reservation.thanks.details.number" /> {order.code}
      </p>
      <p>
        <Message tagName="b" code="reservation.thanks.details.order.number" />{" "}
        {order.subOrders?.map(({ code }) => code).join(", ")}
      </p>
      <Message tagName="p" code="reservation.thanks.details.email" />
      <p>
        <b>{user.email}</b>
      </p>
    </div>
  );
}
