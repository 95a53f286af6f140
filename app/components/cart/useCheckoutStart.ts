/*
 * Returns the press handler that starts the checkout. With a settled cart it runs start at once;
 * otherwise it sets isWaiting, and the effect runs start when loading has ended without an error.
 * start then checks entries, minimum value and missing stores, in that order, and either shows a
 * dialog or leads on.
 */
import { getCartAction } from "@app/actions/cart/getCartAction";
import { showError } from "@app/actions/showError";
import { useFailureDialog } from "@app/components/error/useFailureDialog";
import { useAppSelector } from "@app/store/hooks";
import { getEntryParent } from "@app/utils/domutils";
import { formatPrice } from "@app/utils/formatutils";
import { redirectTo } from "@app/utils/historyutils";
import { getCartEntriesWithoutSelectedStore } from "@core/basket/entries";
import { useAppContext } from "@core/react/AppContext";
import { useRequest } from "@core/requests/hooks";
import { type RefObject, useEffect, useState } from "react";
import { storeSelectionPath } from "./basketPaths";

/** Positions that are delivered have no store either, so only a chosen row counts. */
const MISSING_STORE = ".accordionelement.open .selfservice__links--invalid";

/**
 * What the checkout buttons do. A press while the cart is on its way waits for it, and ends when that fails; a press
 * after such a failure asks for the cart again.
 */
export function useCheckoutStart(positions: RefObject<HTMLElement | null>) {
  const { config, locale, history } = useAppContext();
  const { cartContent: cart, cartError, cartLoading, updateCartLoading } = useAppSelector(({ cart }) => cart);
  const isBusy = cartLoading || updateCartLoading;
  const [isWaiting, setWaiting] = useState(false);
  const reload = useRequest(getCartAction);
  useFailureDialog(reload.outcome.failure);

  // Runs after every render, so it sees the loading end and calls start with the cart of that
  // render. The flag falls first, and on failure too, or a later load would start the checkout
  // unasked.
  useEffect(() => {
    if (!isWaiting || isBusy) return;
    setWaiting(false);
    if (!cartError) start();
  });

  function start() {
    const { entries = [], subTotal, minimumOrderValue } = cart;
    if (entries.length === 0) {
      return showError("error.title.attention", locale.getMessage("error.message.emptyCart"));
    }
    // With a minimum of 10, a subtotal of 9.99 is stopped and 10 passes; an unknown amount stops
    // nothing.
    if (subTotal !== undefined && minimumOrderValue !== undefined && subTotal < minimumOrderValue) {
      const value = formatPrice(config, minimumOrderValue);
      const message = locale.getMessage("error.message.minimumOrderValueNotReached", { value });
      return showError("error.title.checkoutStart", message);
    }

    // Two entries are enough to tell none, one and several apart: a single one leads straight to
    // its store selection, several leave the customer in the cart with a hint.
    const [withoutStore, another] = getCartEntriesWithoutSelectedStore(cart);
    if (!withoutStore) return redirectTo(history, "/checkout/login");
    if (!another) return redirectTo(history, storeSelectionPath(withoutStore));
    getEntryParent(positions.current?.querySelector(MISSING_STORE), "cart-entry");
    showError(null, locale.getMessage("subsidiary.missing.info.text"));
  }

  return () => {
    if (!isBusy && !cartError) return start();
    if (!isBusy) void reload.run();
    setWaiting(true);
  };
}
