/*
 * Shows a placed reservation with its numbers, customer, store, positions and costs. Nothing is
 * loaded here: everything comes from `reservationOrder` in the state, and the guard on the route
 * lets nobody in while that order has no entries.
 */
import { CartCosts } from "@app/components/cart/CartCosts";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";
import { ReservationData } from "./ReservationData";
import { ReservationDetails } from "./ReservationDetails";
import { ReservationInstructions } from "./ReservationInstructions";
import { ReservationList } from "./ReservationList";
import { ReservationPage } from "./ReservationPage";

export function ReservationThanks() {
  const { config, history } = useAppContext();
  // The order is read instead of `reservationCart`, which is emptied by placing. Address and store
  // are taken from it too, so the page does not depend on the current selection.
  const { reservationOrder: order, loading } = useAppSelector(({ reservation }) => reservation);
  // The list gets no operations, as the positions can no longer be changed here, and the
  // instructions shrink to "payment" and "pickup", since store and form are done.
  return (
    <ReservationPage
      className="reservationthanks"
      titleCode="reservation.thanks.title"
      bodyScope="ReservationThankYou"
      bodyCode={order.code}
      loading={loading}
      buttons={{
        left: { text: "reservation.thanks.titlebar.left", callback: () => redirectTo(history, "") },
      }}
    >
      <Headline
        type={config.isSndr ? "h1" : "h2"}
        code="reservation.thanks.title"
        className="done-mark"
        borderBottom
      />
      <div className="contentbox">
        <Message tagName="p" code="reservation.thanks.tagline" />
      </div>
      <ReservationDetails user={order.paymentAddress} reservationCart={order} />
      <Headline type="h2" code="reservation.thanks.data" borderBottom={!config.isVok} />
      <ReservationData user={order.paymentAddress} shop={order.selectedStore} />
      <ReservationList entries={order.entries} />
      <Headline
        type="h2"
        className="cartcosts-title"
        code="reservation.reservationThanks.cartcostsTitle"
        borderBottom={!config.isVok}
      />
      <CartCosts cart={order} />
      <ReservationInstructions steps={["payment", "pickup"]} />
    </ReservationPage>
  );
}
