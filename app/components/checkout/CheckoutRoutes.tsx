/*
 * Maps the paths of the checkout to the components that draw them. While the page is rendered as
 * server markup no route is tried, and a loading indicator stands in for the step. Otherwise the
 * location goes to a switch. The steps sit in CheckoutRoute, whose flags differ from step to step,
 * while the closing page, the thank-you page and the error page use a plain Route.
 */
import { AddAddress } from "@app/components/account/addresses/AddAddress";
import { EditAddress } from "@app/components/account/addresses/EditAddress";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { Error404 } from "@app/components/error/Error404";
import { CheckoutRoute } from "@app/routing/CheckoutRoute";
import { ClosePaymentRoute } from "@app/routing/ClosePaymentRoute";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { Route } from "@core/router/Route";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { CheckoutAddress } from "./address/CheckoutAddress";
import { CheckoutLogin } from "./CheckoutLogin";
import { CheckoutIntermediate } from "./intermediate/CheckoutIntermediate";
import { CheckoutPayment } from "./payment/CheckoutPayment";
import { CheckoutSummaryContainer } from "./summary/CheckoutSummaryContainer";
import { CheckoutThankYou } from "./thankyou/CheckoutThankYou";
import "./CheckoutRoutes.css";

/**
 * The location comes in as a property and is handed on to the switch, so the caller decides which
 * address the steps are matched against.
 */
export default function CheckoutRoutes({ location }: Pick<RouteProperties, "location">) {
  // A server knows neither the customer's cart nor their order.
  if (useServerMarkup()) return <LoadingIndicator loading />;
  // Order matters at the end: the route without a path fits whatever address it is asked about, so
  // it has to stay last. For example, "/checkout/address/add" is found by its own exact entry,
  // while an address such as "/checkout/unknown" falls through to Error404.
  return (
    <Switch location={location}>
      <CheckoutRoute key="login" exact path="/checkout/login" component={CheckoutLogin} initNecessary />
      <CheckoutRoute key="address" exact path="/checkout/address" component={CheckoutAddress} initNecessary />
      <CheckoutRoute key="add" exact path="/checkout/address/add" component={AddAddress} />
      <CheckoutRoute key="edit" exact path="/checkout/address/edit/:id" component={EditAddress} />
      <CheckoutRoute key="payment" exact path="/checkout/payment" component={CheckoutPayment} initNecessary />
      <CheckoutRoute
        key="summary"
        exact
        path="/checkout/summary"
        component={CheckoutSummaryContainer}
        initNecessary
      />
      <CheckoutRoute
        key="intermediate"
        exact
        path="/checkout/intermediate"
        component={CheckoutIntermediate}
        skipGetCart
      />
      <Route exact path="/checkout/close" component={ClosePaymentRoute} />
      <Route exact path="/checkout/thankyou" component={CheckoutThankYou} />
      <Route component={Error404} />
    </Switch>
  );
}
