/*
 * Changes, removes and empties what is in the cart. A removal is a change to quantity 0 that waits
 * for the customer's yes, so it shares the path of updateCartEntry. Emptying takes a turn of its
 * own and clears the store before the back end has answered.
 */
import { changeBasket } from "@app/actions/basket/changeBasket";
import { askToRemove } from "@app/actions/basket/dialogs";
import { type Turn, takeTurn } from "@app/actions/basket/turns";
import type { AppRequest } from "@app/actions/requests";
import { trackEventAction } from "@app/actions/tracking";
import { actiontypes } from "@app/actiontypes";
import { cart } from "@app/api/cart";
import type { AppThunk } from "@app/reducer/reducers";
import { createCartObject } from "@app/utils/convertBaskets";
import { getTrackingCartEventsPayload } from "@app/utils/productTracking";
import type { Basket, CartChange, CartEntry } from "@core/basket/Basket";
import { referenceOf } from "@core/basket/entries";
import { getCartAction } from "./getCartAction";

export function updateCartEntry(change: CartChange): AppRequest<Basket> {
  return changeBasket({
    basket: "cart",
    type: actiontypes.UPDATE_CART,
    change,
    send: async ({ config }) => createCartObject(config, await cart(config).updateCartEntry(change)),
    reload: getCartAction(),
  });
}

export function deleteCartEntry({ entry }: { entry: CartEntry }): AppThunk {
  return (dispatch) => {
    function remove() {
      // The reference is spread last, so a quantity in it would override the 0. Tracking follows
      // at once and doesn't wait for the answer.
      void dispatch(updateCartEntry({ quantity: 0, ...referenceOf(entry) }));
      const tracked = getTrackingCartEventsPayload(entry.product, entry.quantity, "trackDeleteFromCart");
      if (tracked) dispatch(trackEventAction(tracked));
    }
    dispatch(askToRemove(entry, "removefromcart", remove));
  };
}

/** The cart is empty at once; the promise rejects when the back end has not heard of it. */
export function clearCart(): AppThunk<Promise<unknown>> {
  return (dispatch, getState) => {
    const empty = () => dispatch({ type: actiontypes.CLEAR_CART });
    empty();
    // Runs when the turn comes. If the request fails, the second emptying is skipped and the
    // promise rejects, but the store stays as the first one left it.
    async function clear(turn: Turn): Promise<unknown> {
      await cart(getState().config).clearCart();
      // An addition may have been answered meanwhile. What came after this turn stays.
      return turn.isOvertaken || empty();
    }
    return takeTurn("cart", getState, clear, { load: () => dispatch(getCartAction()) });
  };
}
