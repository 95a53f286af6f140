/*
 * Shows the purchase that a lookup has left in the store: what was asked for, the customer and the
 * state of the orders. Without a purchase it draws nothing of its own and leads back to the
 * inquiry. If a lookup from the account has failed, a message is opened on the way, and the stored
 * error is cleared so that it isn't told twice.
 */
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { Link } from "@core/router/Link";
import { Redirect } from "@core/router/Redirect";
import { clearErrors } from "@shared/actions/errors";
import { useState } from "react";
import { usePaths, usePurchase } from "./hooks";
import { OrderStatusOrders } from "./OrderStatusOrders";
import { PurchasePage } from "./PurchasePage";
import { showNotAvailable } from "./showNotAvailable";
import "./OrderStatusOverview.css";

/** How far every order of a purchase has come. */
export function OrderStatusOverview() {
  const paths = usePaths();
  // The purchase comes from the store and not from the address, so a screen opened directly,
  // without a lookup before it, has none.
  const purchase = usePurchase();
  // Compared with null further down, so null alone stands for "no error".
  const accountLookupError = useAppSelector(({ sharedOrderStatus }) => sharedOrderStatus.orderStatusError);
  // It is forgotten as soon as it is told, while this screen still leads on.
  const [hasAccountLookupFailed] = useState(accountLookupError !== null);
  // A purchase wins over an account error: as long as there is one it is shown, and the error is
  // not told.
  if (!purchase) return hasAccountLookupFailed ? <NotAvailable /> : <Redirect to={paths.inquiry} />;

  // `orderCode` and `lastname` are what the customer asked with and are shown beside the link for
  // changing them; `referenceNumber` may be missing and then takes its label along.
  const { orderCode, lastname, referenceNumber, customerName, orders } = purchase;
  return (
    <PurchasePage titleCode="orderstatus.overview.title" bodyScope="OrderStatusOverview" bodyCode={orderCode}>
      <div className="contentbox inquiry-overview-lookup">
        <div>
          {orderCode}
          <br />
          {lastname}
        </div>
        <Link to={paths.inquiry}>
          <Message code="orderstatus.overview.action.change" />
        </Link>
      </div>
      <div className="contentbox contentbox--noborder inquiry-overview-title">
        <Headline type="h1" code="orderstatus.overview.title" />
        {referenceNumber && (
          <div>
            <Message tagName="b" code="orderstatus.overview.referencenumber" /> {referenceNumber}
          </div>
        )}
      </div>
      <div className="contentbox contentbox--noborder inquiry-overview-customer">
        <Message
          tagName="b"
          className="inquiry-overview-customer__label"
          code="orderstatus.overview.customer"
        />
        <br />
        {customerName}
      </div>
      <OrderStatusOrders orders={orders} />
    </PurchasePage>
  );
}

/** The account sends the customer here after a failure too. They learn of it, and "back" leads to their order. */
function NotAvailable() {
  const { locale } = useAppContext();
  const dispatch = useAppDispatch();
  // The message is sent from an effect, not while drawing, since a dispatch during a render would
  // change the store under components that are just being drawn.
  useWhenShown(() => {
    dispatch(showNotAvailable(locale));
    dispatch(clearErrors());
  });
  // Drawn together with the effect above, so the customer is led to the inquiry in any case and
  // the message doesn't depend on a click.
  return <Redirect to={usePaths().inquiry} />;
}
