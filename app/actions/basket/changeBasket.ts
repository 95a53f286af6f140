import { type AppRequest, write } from "@app/actions/requests";
import { showError } from "@app/actions/showError";
import type { RootState } from "@app/reducer/reducers";
import type { Basket, CartChange } from "@core/basket/Basket";
import type { Outcome } from "@core/requests/outcome";

// Every answer holds the whole basket, so the last one that arrives must also be the last one that was made.

type ChangeType = "UPDATE_CART" | "REQUEST_RESERVATION_CART";

interface BasketChange {
  type: ChangeType;
  change: CartChange;
  send: (state: RootState) => Promise<Basket>;
  reload: AppRequest<Basket>;
}

interface Turn {
  /** The change as text, until it has ended. */
  pending?: string;
  outcome: Promise<Outcome<Basket>>;
}

/**
 * Changes are sent one after the other; a second press sends nothing. One that fails is told, and since it leaves
 * the store without a basket, that is loaded again.
 */
export function changeBasket({ type, change, send, reload }: BasketChange): AppRequest<Basket> {
  return async (dispatch, getState) => {
    const turns = lastTurns(getState);
    const before = turns[type];
    const pending = JSON.stringify(change);
    if (before?.pending === pending) return { state: "outdated", failure: (await before.outcome).failure };

    const start = () => dispatch(write({ type, key: pending, send, failureShownBy: "caller" }));
    const turn: Turn = { pending, outcome: before?.pending ? before.outcome.then(start) : start() };
    turns[type] = turn;
    const outcome = await turn.outcome.finally(() => delete turn.pending);
    if (outcome.state === "failed") {
      showError("error.title.attention", outcome.failure);
      void dispatch(reload);
    }
    return outcome;
  };
}

/** Loads when the running changes have ended, and once more when another one has come in between. */
export async function loadAfterChanges(
  type: ChangeType,
  getState: () => RootState,
  load: () => Promise<Basket>,
): Promise<Basket> {
  const turn = lastTurns(getState)[type];
  if (turn?.pending) await turn.outcome;
  const basket = await load();
  return lastTurns(getState)[type] === turn ? basket : loadAfterChanges(type, getState, load);
}

const turnsOfStores = new WeakMap<object, Partial<Record<ChangeType, Turn>>>();

function lastTurns(getState: () => RootState) {
  const turns = turnsOfStores.get(getState) ?? {};
  turnsOfStores.set(getState, turns);
  return turns;
}
