import type { RootState } from "@app/reducer/reducers";
import type { GuardProps } from "@app/routing/GuardProps";
import { useAppSelector } from "@app/store/hooks";
import { Redirect } from "@core/router/Redirect";
import { Route } from "@core/router/Route";
import { useState } from "react";

/** Where the customer has to go first, if anywhere. */
type Check = (state: RootState["reservation"]) => string | undefined;

const requireReservationCart: Check = ({ reservationCart }) =>
  reservationCart.entries?.length ? undefined : "/reservation";

const requireReservationShopCode: Check = ({ selectedShopCode }) =>
  selectedShopCode ? undefined : "/reservation/store";

const requireReservationOrder: Check = ({ reservationOrder }) =>
  reservationOrder.entries?.length ? undefined : "/reservation";

const requireReservationCartAndShopCode: Check = (state) =>
  requireReservationCart(state) ?? requireReservationShopCode(state);

const hooks = { requireReservationCart, requireReservationCartAndShopCode, requireReservationOrder };

/** Decides once, when the step is entered: placing empties the cart while the form is still on show. */
export function ReservationRoute({ hook, ...route }: GuardProps & { hook: keyof typeof hooks }) {
  const [target] = useState(useAppSelector(({ reservation }) => hooks[hook](reservation)));
  return target ? <Redirect to={target} /> : <Route {...route} />;
}
