/*
 * Shows the cart: it asks for the content on opening, draws positions, costs and ways to pay from
 * the store, and starts the checkout. What is drawn comes from the cart part of the store by way
 * of useKeptBasket; changes go out as dispatched actions, and their answers come back through the
 * store. A cart about which nothing is known yet is kept apart from an empty one, so that neither
 * a zero nor costs appear too early.
 */
import { getCartAction } from "@app/actions/cart/getCartAction";
import { deleteCartEntry, updateCartEntry } from "@app/actions/cart/updateCart";
import { checkoutInit } from "@app/actions/checkout/checkoutInit";
import { setPostalCodeAction } from "@app/actions/setPostalCodeAction";
import { Button } from "@app/components/common/Button";
import { CartContact } from "@app/components/common/CartContact";
import { Headline } from "@app/components/common/Headline";
import { LoadFailure } from "@app/components/common/LoadFailure";
import Message from "@app/components/common/Message";
import { useFailureDialog } from "@app/components/error/useFailureDialog";
import { usePageView } from "@app/components/page/usePageView";
import { TitleWithQuantity } from "@app/components/product/TitleWithQuantity";
import { PostalCodeSearch } from "@app/components/shop/PostalCodeSearch";
import { getAvailablePaymentModesImages } from "@app/selectors/payment";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import type { CartChange, CartEntry } from "@core/basket/Basket";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useWhenShown } from "@core/react/useWhenShown";
import { useLoad } from "@core/requests/useLoad";
import { getPaymentModesForDeviceType } from "@shared/actions/payment";
import { useCallback, useRef } from "react";
import { BasketPage } from "./BasketPage";
import { categoriesPath } from "./basketPaths";
import { CartCosts } from "./CartCosts";
import { CartList } from "./CartList";
import { PaymentMethods } from "./PaymentMethods";
import { useCheckoutStart } from "./useCheckoutStart";
import { useEndedSession } from "./useEndedSession";
import { useKeptBasket } from "./useKeptBasket";
import { zipOf } from "./zipOf";
import "./CartOverview.css";

export default function CartOverview() {
  const { config, locale, history } = useAppContext();
  const dispatch = useAppDispatch();
  const { cartContent, cartError, cartLoading, updateCartLoading } = useAppSelector(({ cart }) => cart);
  const cart = useKeptBasket(cartContent);
  const postalCode = useAppSelector(({ common }) => common.postalCode);
  const paymentModesImages = useAppSelector(getAvailablePaymentModesImages);
  // The element around the positions, handed to the checkout start, which scrolls to the first
  // pick-up that still lacks a store.
  const positions = useRef<HTMLDivElement>(null);
  const startCheckout = useCheckoutStart(positions);
  const title = locale.getMessage("cart.carttitle");

  // Once the store holds images, useLoad gets false in place of a request.
  useLoad(paymentModesImages.length === 0 && getPaymentModesForDeviceType());
  const load = useLoad(getCartAction());
  // Missing entries alone do not say that the cart is empty. With entries undefined and a load
  // running or failed, this is true and title and costs hold back; with an empty array it is
  // false, because an array is truthy, and the zero may be shown.
  const isUnknown = !cart.entries && (load.state === "loading" || cartLoading || Boolean(cartError));
  useFailureDialog(load.failure);
  useEndedSession(cartLoading);
  // The checkout keeps a total of its own, which does not follow the changes of the cart.
  useWhenShown(() => dispatch(checkoutInit()));
  // Does nothing while a change is running and asks for the checkout's data once the flag is false
  // again. One changed quantity thus makes a second request, after the one sent when the screen
  // was shown.
  useNewRecord(updateCartLoading, (isRunning) => isRunning || dispatch(checkoutInit()));
  usePageView(true, { title, level0: locale.getMessage("cart.carttracktitle") });

  // Both operations keep their identity between renderings. ProductEntry compares its props with
  // isEqual, for which two functions are equal only if they are the same one, so a new function
  // here would draw all the rows again.
  const update = useCallback((change: CartChange) => dispatch(updateCartEntry(change)), [dispatch]);
  const remove = useCallback(
    (deletion: { entry: CartEntry }) => dispatch(deleteCartEntry(deletion)),
    [dispatch],
  );

  // The retry needs an unknown cart as well as an error: a reload that fails over a cart already
  // held leaves rows and costs in place. The line on delivery needs both a postal code and at
  // least one entry. A place found by the search is sent as a change that holds nothing but the
  // zip.
  return (
    <BasketPage
      dataTrackingScope="Cart"
      loading={cartLoading}
      metaData={{ title, bodyScope: "Cart", bodyCode: cart.code }}
      buttons={{
        left: {
          text: "titlebar.button.continueShopping",
          callback: () => redirectTo(history, categoriesPath(config)),
        },
        right1: { text: "cart.tocheckout", callback: startCheckout },
      }}
    >
      <TitleWithQuantity cart={cart} code="cart.carttitle" hideZero={isUnknown} borderBottom={config.isVok} />
      <PostalCodeSearch
        cartMessage
        postalCode={postalCode}
        locationSearchButtonMessageCode="cart.deliveryDetermine.apply"
        onPostalCodeSet={(found) => dispatch(setPostalCodeAction(found))}
        onPositionReceived={(_, found) => found && update({ zip: zipOf(found) })}
      />
      {postalCode && cart.entries?.length ? (
        <Message
          tagName="p"
          className="cart__deliverystatus"
          code="product.detail.deliverystatustext"
          messageParams={[postalCode]}
        />
      ) : null}
      <div ref={positions} className="cart__positions" aria-busy={updateCartLoading}>
        <CartList
          entries={cart.entries}
          updateCartEntry={update}
          deleteCartEntry={remove}
          showDeliveryOptions
        />
      </div>
      {isUnknown && cartError && (
        <LoadFailure className="empty-state" onRetry={() => dispatch(getCartAction())} />
      )}
      {paymentModesImages.length > 0 && <PaymentMethods images={paymentModesImages} />}
      {!isUnknown && (
        <>
          <Headline type="h2" code="cart.cartOverview.cartcostsTitle" />
          <CartCosts cart={cart} />
        </>
      )}
      <div className="basketpage__buttons">
        <Button
          className="btn btn--action btn--full btn--high"
          text="cart.checkoutButton.text"
          useATag={false}
          dataTrackingScope="continueToCheckout"
          onClick={startCheckout}
        />
      </div>
      <CartContact />
    </BasketPage>
  );
}
