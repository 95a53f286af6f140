import { takeTurn } from "@app/actions/basket/turns";
import { type AppRequest, write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { reservation } from "@app/api/reservation";
import type { ReservationRequest, ReservationUserData } from "@core/basket/Reservation";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";

/** It was placed when, and only when, the outcome is "done". */
export function placeReservationAction(request: ReservationRequest): AppRequest<CheckoutOrder> {
  return (dispatch, getState) =>
    dispatch(
      write({
        type: actiontypes.PLACE_RESERVATION,
        failureShownBy: "form",
        async send({ config }) {
          const place = () => reservation(config).placeReservation(request);
          const order = await takeTurn("reservation", getState, place);
          if (!order.code) throw new Error("The answer holds no reservation.");
          return order;
        },
      }),
    );
}

/** Keeps what was typed while the customer looks at another step. */
export function backupUserDataAction(userData: ReservationUserData) {
  return { type: actiontypes.BACKUP_USER_DATA, data: userData };
}
