import type { RootState } from "@app/reducer/reducers";
import type { Store } from "redux";

/** The store for a screen that is about to go: it stands still from the moment when `isShown` no longer holds. */
export function storeWhile(isShown: () => boolean, store: Store<RootState>): Store<RootState> {
  let lastState = store.getState();
  return {
    ...store,
    getState() {
      if (isShown()) lastState = store.getState();
      return lastState;
    },
    subscribe: (listener) => store.subscribe(() => isShown() && listener()),
  };
}
