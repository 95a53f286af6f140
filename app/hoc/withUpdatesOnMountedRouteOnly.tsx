import type { RootState } from "@app/reducer/reducers";
import { StoreProvider } from "@app/store/StoreProvider";
import { storeWhile } from "@app/store/storeWhile";
import { type ComponentType, type ReactNode, useRef, useState } from "react";
import { useStore } from "react-redux";

/**
 * A screen that the address has left is still drawn for a moment. It then keeps its last look, whatever
 * happens to its properties and in the store.
 */
export function withUpdatesOnMountedRouteOnly<Props extends object>(Screen: ComponentType<Props>) {
  return function MountedRouteOnly(properties: Props) {
    const store = useStore<RootState>();
    const [isCurrent] = useState(watchAddress);
    const [shownStore] = useState(() => storeWhile(isCurrent, store));
    const lastLook = useRef<ReactNode>(null);
    if (isCurrent()) lastLook.current = <Screen {...properties} />;

    return <StoreProvider store={shownStore}>{lastLook.current}</StoreProvider>;
  };
}

/** Tells whether the page still stands at its address of now. */
function watchAddress() {
  const pageAddress = () => globalThis.location?.href;
  const address = pageAddress();
  return () => pageAddress() === address;
}
