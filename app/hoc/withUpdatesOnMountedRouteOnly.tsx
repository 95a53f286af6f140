import type { RootState } from "@app/reducer/reducers";
import { type ComponentType, type ReactNode, useRef, useState } from "react";
import { Provider, useStore } from "react-redux";
import type { Store } from "redux";

/**
 * A screen that the address has left is still drawn for a moment. It then keeps its last look, whatever
 * happens to its properties and in the store.
 */
export function withUpdatesOnMountedRouteOnly<Props extends object>(Screen: ComponentType<Props>) {
  return function MountedRouteOnly(properties: Props) {
    const store = useStore<RootState>();
    const [view] = useState(() => viewOfCurrentAddress(store));
    const lastLook = useRef<ReactNode>(null);
    if (view.isCurrent()) lastLook.current = <Screen {...properties} />;

    return <Provider store={view.store}>{lastLook.current}</Provider>;
  };
}

/** The store as it was when the page address changed. */
function viewOfCurrentAddress(store: Store<RootState>) {
  const pageAddress = () => globalThis.location?.href;
  const address = pageAddress();
  const isCurrent = () => pageAddress() === address;
  let lastState = store.getState();

  const view: Store<RootState> = {
    ...store,
    getState() {
      if (isCurrent()) lastState = store.getState();
      return lastState;
    },
    subscribe: (listener) => store.subscribe(() => isCurrent() && listener()),
  };
  return { store: view, isCurrent };
}
