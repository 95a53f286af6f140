import type { AppRequest } from "@app/actions/requests";
import { showError } from "@app/actions/showError";
import { write } from "@app/actions/writes";
import type { RootState } from "@app/reducer/reducers";
import type { Basket, CartChange } from "@core/basket/Basket";
import type { Outcome } from "@core/requests/outcome";
import { inTime, runningTurn, takeTurn } from "./turns";

interface BasketChange {
  basket: "cart" | "reservation";
  type: "UPDATE_CART" | "REQUEST_RESERVATION_CART";
  change: CartChange;
  send: (state: RootState) => Promise<Basket>;
  reload: AppRequest<Basket>;
}

/**
 * Changes are sent one after the other; a second press sends nothing. One that fails is told, and the basket loaded
 * again: a refusal has taken it from the store, and what nobody has answered may have changed it.
 */
export function changeBasket({ basket, type, change, send, reload }: BasketChange): AppRequest<Basket> {
  return async (dispatch, getState) => {
    const name = JSON.stringify(change);
    const outdated: Outcome<Basket> = { state: "outdated" };
    if (runningTurn(basket, getState)?.name === name) return outdated;

    const sendInTime = (state: RootState) => inTime(send(state));
    async function start() {
      const outcome = await dispatch(write({ type, key: name, send: sendInTime, failureShownBy: "caller" }));
      // Also where others have gone on without it.
      if (outcome.state === "failed") showError("error.title.attention", outcome.failure);
      return outcome;
    }
    const load = () => dispatch(reload);
    const outcome = await takeTurn(basket, getState, start, { load, name }).catch(() => outdated);
    if (outcome.state === "failed") void dispatch(reload);
    return outcome;
  };
}
