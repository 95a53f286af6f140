/*
 * Maps each address of the price card to its screen, and shows the error page for an address that
 * none of them takes. Three screens stand behind a guard: changing the data and the enlarged
 * barcode need a card, linking a card needs the customer's account. The other screens open without
 * a login and deal with its absence themselves.
 */
import { Error404 } from "@app/components/error/Error404";
import { AuthenticatedRoute } from "@app/routing/AuthenticatedRoute";
import { TarifoRoute } from "@app/routing/TarifoRoute";
import { Route } from "@core/router/Route";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { TarifoActivate } from "./TarifoActivate";
import { TarifoActivateForm } from "./TarifoActivateForm";
import { TarifoChangeData } from "./TarifoChangeData";
import { TarifoContainer } from "./TarifoContainer";
import { TarifoLost } from "./TarifoLost";
import { TarifoMerge } from "./TarifoMerge";
import { TarifoOrder } from "./TarifoOrder";
import { TarifoRegister } from "./TarifoRegister";
import { TarifoZoom } from "./TarifoZoom";

/** The screens of the price card. */
export default function TarifoRoutes({ location }: Pick<RouteProperties, "location">) {
  // The route without a path matches whatever is left, so it has to stay last. A new screen goes
  // above it, and under TarifoRoute if it needs a card that is logged in: without one the visitor
  // is led to /tarifo.
  return (
    <Switch location={location}>
      <Route exact path="/tarifo" component={TarifoContainer} />
      <Route exact path="/registerpass" component={TarifoRegister} />
      <Route exact path="/orderpass" component={TarifoOrder} />
      <Route exact path="/lostpass" component={TarifoLost} />
      <Route exact path="/tarifoactivate" component={TarifoActivate} />
      <Route exact path="/tarifoactivateform" component={TarifoActivateForm} />
      <TarifoRoute exact path="/tarifochangedata" component={TarifoChangeData} />
      <AuthenticatedRoute exact path="/tarifomerge" component={TarifoMerge} />
      <TarifoRoute exact path="/tarifozoom" component={TarifoZoom} />
      <Route component={Error404} />
    </Switch>
  );
}
