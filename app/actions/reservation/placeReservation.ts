import { type Turn, takeTurn } from "@app/actions/basket/turns";
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { reservation } from "@app/api/reservation";
import type { ReservationRequest, ReservationUserData } from "@core/basket/Reservation";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import { getReservationCartAction } from "./reservationCart";

/** It was placed when, and only when, the outcome is "done". */
export function placeReservationAction(request: ReservationRequest): AppRequest<CheckoutOrder> {
  return async (dispatch, getState) => {
    let turn: Turn | undefined;
    const outcome = await dispatch(
      write({
        type: actiontypes.PLACE_RESERVATION,
        failureShownBy: "form",
        async send({ config }) {
          const order = await takeTurn("reservation", getState, (own) => {
            turn = own;
            return reservation(config).placeReservation(request);
          });
          if (!order.code) throw new Error("The answer holds no reservation.");
          return order;
        },
      }),
    );
    // It has emptied the reservation cart, though something was added since.
    if (turn?.isOvertaken) void dispatch(getReservationCartAction());
    return outcome;
  };
}

/** Keeps what was typed while the customer looks at another step. */
export function backupUserDataAction(userData: ReservationUserData) {
  return { type: actiontypes.BACKUP_USER_DATA, data: userData };
}
