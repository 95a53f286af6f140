/*
 * Loads the cart in turn with its changes, converts it, and compares it with the one the store
 * still holds. If it has been replaced, a notice is prepared while the request is running and
 * dispatched through beforeSuccess. The variable between the two steps belongs to one dispatch, so
 * loads don't share a notice.
 */
import { loadAfterChanges } from "@app/actions/basket/turns";
import { closeModal, openModal } from "@app/actions/modal";
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { cart } from "@app/api/cart";
import type { AppThunk } from "@app/reducer/reducers";
import { createCartObject } from "@app/utils/convertBaskets";
import type { Basket, CartContent } from "@core/basket/Basket";
import { getCartEntriesWithoutSelectedStore } from "@core/basket/entries";
import { loadInBackground } from "@core/loadModule";
import { createElement } from "react";

/** Loads the cart, and tells the customer when the back end has replaced it, as it may at a login. */
export function getCartAction(): AppRequest<Basket> {
  return (dispatch, getState) => {
    let notice: AppThunk | undefined;
    return dispatch(
      read({
        type: actiontypes.REQUEST_CART,
        async send({ config }) {
          const answer = await loadAfterChanges("cart", getState, cart(config).getCart);
          const loaded = createCartObject(config, answer);
          // The comparison has to happen here, while the store still holds the earlier cart. After
          // the success both codes would be the same.
          if (replaces(loaded, getState().cart.cartContent)) notice = await cartChangedNotice(loaded);
          return loaded;
        },
        beforeSuccess: () => notice && dispatch(notice),
      }),
    );
  };
}

/**
 * Held code A and loaded code B give true only if both carts have entries; a first load or an
 * emptied cart gives false.
 */
function replaces(loaded: Basket, held: CartContent): boolean {
  return Boolean(held.entries?.length && loaded.entries?.length) && held.code !== loaded.code;
}

async function cartChangedNotice(loaded: Basket): Promise<AppThunk | undefined> {
  const body = await loadInBackground(() => import("@app/components/cart/CheckCartStateModal"));
  // The cart is loaded all the same, just without a notice.
  if (!body) return undefined;
  const lacksStore = getCartEntriesWithoutSelectedStore(loaded).length > 0;
  const messageCode = lacksStore ? "subsidiary.missing.info.text" : "cart.entries.merged.text";
  return (dispatch, getState) => {
    dispatch(
      openModal({
        title: getState().locale.getMessage("cart.changed.text"),
        content: createElement(body.CheckCartStateModal, { messageCode, redirect: lacksStore }),
        callback: () => dispatch(closeModal()),
        closable: !lacksStore,
        maskClosable: !lacksStore,
      }),
    );
  };
}
