import { showError } from "@app/actions/showError";
import { useAppSelector } from "@app/store/hooks";
import { formatPrice } from "@app/utils/formatutils";
import { redirectTo } from "@app/utils/historyutils";
import { getCartEntriesWithoutSelectedStore } from "@core/basket/entries";
import { scrollToElement } from "@core/device/scrollToElement";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { isEmpty } from "@core/values/isEmpty";
import { type RefObject, useEffect, useState } from "react";
import { storeSelectionPath } from "./basketPaths";

/** What the checkout buttons do. A press while the cart is on its way waits for it, and ends when that fails. */
export function useCheckoutStart(positions: RefObject<HTMLElement | null>) {
  const { config, locale, history } = useAppContext();
  const { cartContent: cart, cartError, cartLoading, updateCartLoading } = useAppSelector(({ cart }) => cart);
  const isBusy = cartLoading || updateCartLoading;
  const [isWaiting, setWaiting] = useState(false);

  // A failure leaves the store without a cart.
  useNewRecord(cart, () => isEmpty(cart) && setWaiting(false));
  useEffect(() => {
    if (!isWaiting || isBusy) return;
    setWaiting(false);
    start();
  });

  function start() {
    const { entries = [], subTotal, minimumOrderValue } = cart;
    if (entries.length === 0) {
      return showError("error.title.attention", cartError ?? locale.getMessage("error.message.emptyCart"));
    }
    if (subTotal !== undefined && minimumOrderValue !== undefined && subTotal < minimumOrderValue) {
      const value = formatPrice(config, minimumOrderValue);
      const message = locale.getMessage("error.message.minimumOrderValueNotReached", { value });
      return showError("error.title.checkoutStart", message);
    }

    const [withoutStore, another] = getCartEntriesWithoutSelectedStore(cart);
    if (!withoutStore) return redirectTo(history, "/checkout/login");
    if (!another) return redirectTo(history, storeSelectionPath(withoutStore));
    scrollToElement(positions.current?.querySelectorAll(".cart-entry")[entries.indexOf(withoutStore)]);
    showError(null, locale.getMessage("subsidiary.missing.info.text"));
  }

  return () => (isBusy ? setWaiting(true) : start());
}
