import { type AppRequest, write } from "@app/actions/requests";
import type { RootState } from "@app/reducer/reducers";
import type { Basket, CartChange } from "@core/basket/Basket";

interface BasketChange {
  type: "UPDATE_CART" | "REQUEST_RESERVATION_CART";
  change: CartChange;
  send: (state: RootState) => Promise<Basket>;
  reload: AppRequest<Basket>;
}

/** A change that fails is told, and since it leaves the store without a basket, that is loaded again. */
export function changeBasket({ type, change, send, reload }: BasketChange): AppRequest<Basket> {
  return async (dispatch) => {
    const outcome = await dispatch(write({ type, key: JSON.stringify(change), send }));
    if (outcome.state === "failed") void dispatch(reload);
    return outcome;
  };
}
