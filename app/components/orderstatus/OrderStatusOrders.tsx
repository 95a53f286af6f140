/*
 * Lists the orders of a purchase, each with its status entries and, where it applies, a box for
 * the delivery appointment. The orders come in as a prop, but the appointment is read from the
 * store, so a booking changes the box without new orders being passed down.
 */
import { LinkList } from "@app/components/common/LinkList";
import { selectedAppointmentDataSelector, setAppointmentSuccessSelector } from "@app/selectors/orderstatus";
import { useAppSelector } from "@app/store/hooks";
import { formatOrderStatusProposalDate } from "@app/utils/orderStatusTexts";
import type { StatusOrder } from "@core/order/OrderStatusData";
import { useAppContext } from "@core/react/AppContext";
import { keyOf } from "@core/react/keyOf";
import { memo } from "react";
import { usePaths } from "./hooks";
import { OrderStatusStatusEntry } from "./OrderStatusStatusEntry";

/**
 * `memo` skips the drawing while the `orders` array stays the same object, so a changed list has
 * to be a new array to be seen.
 */
export const OrderStatusOrders = memo(function OrderStatusOrders({ orders }: { orders?: StatusOrder[] }) {
  // Both conditions must hold: the configuration supports appointments and the order itself has
  // one available. Otherwise just the status entries are drawn.
  const hasAppointments = useAppContext().config.supports("orderstatusAppointment");
  return orders?.map((order) => (
    <div key={keyOf(order)} className="inquiry-overview-order">
      {order.orderStatusEntries?.map((entry) => (
        <OrderStatusStatusEntry key={keyOf(entry)} orderCode={order.orderCode} statusEntry={entry} />
      ))}
      {hasAppointments && order.deliveryAppointmentAvailable && <Appointment />}
    </div>
  ));
});

/** A purchase has one appointment, so all its orders show the same. */
function Appointment() {
  const { locale } = useAppContext();
  const { selection } = usePaths();
  const isBooked = useAppSelector(setAppointmentSuccessSelector);
  const selectedAppointmentData = useAppSelector(selectedAppointmentDataSelector);
  // Anything but a successful booking, be it none yet or a failed one, shows the link to the
  // selection. After a success the chosen date stands there as plain text, without a link.
  if (!isBooked) {
    return <LinkList dark links={[{ code: "orderstatus.deliveryAppointment.box.title", href: selection }]} />;
  }

  return (
    <div className="linklist linklist--dark">
      <div className="linklist__item linklist__item--no-arrow">
        {locale.getMessage("orderstatus.orderStatusOrders.chosenAppointment")}{" "}
        <span>{formatOrderStatusProposalDate(locale, selectedAppointmentData)}</span>
      </div>
    </div>
  );
}
