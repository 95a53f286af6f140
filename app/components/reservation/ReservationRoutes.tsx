/*
 * Maps the paths below `/reservation` to their steps. The overview and the information page open
 * without conditions; the other four go through ReservationRoute, whose hook names what must be in
 * the state and redirects to an earlier step otherwise. The last route has no path and takes
 * whatever is left.
 */
import { Error404 } from "@app/components/error/Error404";
import { Route } from "@core/router/Route";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { ReservationAddress } from "./ReservationAddress";
import { ReservationAvailability } from "./ReservationAvailability";
import { ReservationInfo } from "./ReservationInfo";
import { ReservationOverview } from "./ReservationOverview";
import { ReservationRoute } from "./ReservationRoute";
import { ReservationShop } from "./ReservationShop";
import { ReservationThanks } from "./ReservationThanks";
import "./Reservation.css";

/**
 * ReservationRoute keeps its decision in `useState`, so a guard that stayed mounted would not
 * check again. Keying the Switch by path mounts it anew: a customer let into the store step with a
 * cart is still asked for a store code at the address step.
 */
export default function ReservationRoutes({ location }: Pick<RouteProperties, "location">) {
  return (
    // Each path has a guard of its own, which decides anew.
    <Switch key={location.pathname} location={location}>
      <Route path="/reservation" exact component={ReservationOverview} />
      <ReservationRoute
        path="/reservation/store"
        exact
        hook="requireReservationCart"
        component={ReservationShop}
      />
      <ReservationRoute
        path="/reservation/store/availability"
        exact
        hook="requireReservationCartAndShopCode"
        component={ReservationAvailability}
      />
      <Route path="/reservation/reservation-info" exact component={ReservationInfo} />
      <ReservationRoute
        path="/reservation/address"
        exact
        hook="requireReservationCartAndShopCode"
        component={ReservationAddress}
      />
      <ReservationRoute
        path="/reservation/thanks"
        exact
        hook="requireReservationOrder"
        component={ReservationThanks}
      />
      <Route component={Error404} />
    </Switch>
  );
}
