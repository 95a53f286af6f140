import type { RootState } from "@app/reducer/reducers";
import { type ReactNode, useContext } from "react";
import { Provider, ReactReduxContext } from "react-redux";
import type { Store } from "redux";

/** Gives a part of the shop another view of the store, and the server's state for taking over its markup. */
export function StoreProvider({ store, children }: { store: Store<RootState>; children: ReactNode }) {
  const serverState: RootState | undefined = useContext(ReactReduxContext)?.getServerState?.();
  return (
    <Provider store={store} serverState={serverState}>
      {children}
    </Provider>
  );
}
