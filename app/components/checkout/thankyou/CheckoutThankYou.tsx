/*
 * Shows the confirmation of a finished order, or redirects to the start page when there is none to
 * show. The outer component reads the order from the store, ends the wallet session and checks the
 * customer's session on leaving. The inner one is drawn only with an order: it confirms that
 * order, sets the toolbar and lays out the page. Whether the customer is logged in decides between
 * the offer to register and the buttons that lead on.
 */
import { confirmOrder, endWalletSession } from "@app/actions/checkout/confirmOrder";
import { checkSession } from "@app/actions/common/session";
import { setToolbarAction } from "@app/actions/toolbar";
import { Button } from "@app/components/common/Button";
import { CartContact } from "@app/components/common/CartContact";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { Redirect } from "@core/router/Redirect";
import { safeEncode } from "@core/urls/safeEncode";
import { isEmpty } from "@core/values/isEmpty";
import clsx from "clsx";
import { useEffect } from "react";
import { BuyerProtection } from "./BuyerProtection";
import { OrderRegistration } from "./OrderRegistration";
import { Recommendations } from "./Recommendations";
import { Rule } from "./Rule";
import "./CheckoutThankYou.css";

/**
 * Each of these two codes is used twice: this one for the page's title and its headline, the next
 * for the button in the title bar and the one in the page.
 */
const TITLE = "checkout.thankyou.title";
const CONTINUE = "titlebar.button.continueShopping";

/** Only for the order that the payment status has just brought. */
export function CheckoutThankYou() {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const order = useAppSelector(({ checkout }) => checkout.order);

  // Stands before the check below, so endWalletSession can be handed an empty order too.
  useWhenShown(() => dispatch(endWalletSession(order)));
  // The checkout has taken the session on trust.
  useEffect(() => () => void dispatch(checkSession()).catch(() => undefined), [dispatch]);

  // Confirmation can rely on an order that is not empty, though single fields of it may still be
  // missing.
  return config.supports("checkout") && !isEmpty(order) ? (
    <Confirmation order={order} />
  ) : (
    <Redirect to="/" />
  );
}

function Confirmation({ order }: { order: Partial<CheckoutOrder> }) {
  const { config, locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const loggedIn = useAppSelector(({ account }) => account.loggedIn);
  const isRegistering = useAppSelector(({ checkout }) => checkout.registrationByOrderLoading);
  // The nested defaults give an empty string when the order has no payment address, or an address
  // without an e-mail, where reading straight through would throw. They step in for undefined
  // only, not for null.
  const { code = "", paymentAddress: { email = "" } = {} } = order;
  const onContinueShopping = () => history.push(`/${config.route("categories")}/`);
  const onShowOrderDetails = () => history.push(`/account/orders/${safeEncode(code)}`);

  // These belong here and not in the outer component, so that the toolbar is set and the order
  // confirmed only when there is an order to show.
  useWhenShown(() => {
    dispatch(setToolbarAction({ type: "default" }));
    dispatch(confirmOrder(order, history));
  });

  // A guest sees the registration and no buttons. A logged-in customer sees the button to continue
  // if the shop supports order details, and with isPllr also the one to the order. As loggedIn
  // comes from the store, the page changes over by itself when it turns true.
  return (
    <TitleBarContainer
      buttons={{ left: { text: CONTINUE, callback: onContinueShopping } }}
      loading={isRegistering}
      metaData={{ title: locale.getMessage(TITLE), bodyScope: "Order", bodyCode: code }}
    >
      <div className="checkoutthankyou checkout-column">
        <Headline type="h1" code={TITLE} className="checkout-title done-mark" />
        <div className="contentbox contentbox--noborder orderinfos">
          <p className="checkout-note">
            <Message code="checkout.thankyou.details.number" />: <span className="ordernumber">{code}</span>
            <br />
            <Message code="checkout.thankyou.details.email" />:<br />
            <span className="email">{email}</span>
          </p>
          {config.supports("orderDetails") && loggedIn && (
            <div className="checkoutthankyou-actions">
              <Button
                className={clsx("btn btn--full", config.isVok ? "btn--outlined-red" : "btn--secondary")}
                text={CONTINUE}
                useATag={false}
                onClick={onContinueShopping}
              />
              {config.isPllr && (
                <Button
                  className="btn btn--full btn--action"
                  text="checkout.thankyou.details.todetails"
                  useATag={false}
                  onClick={onShowOrderDetails}
                />
              )}
            </div>
          )}
        </div>
        {!loggedIn && <OrderRegistration orderCode={code} email={email} />}
        <Recommendations />
        <Rule />
        <CartContact />
        <BuyerProtection order={order} />
        <Footer />
      </div>
    </TitleBarContainer>
  );
}
