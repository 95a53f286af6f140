import { useSyncExternalStore } from "react";

const neverChanges = () => () => {};

/** True on the server and in the browser's first render over the server's markup, which must repeat it. */
export function useServerMarkup(): boolean {
  return useSyncExternalStore(
    neverChanges,
    () => false,
    () => true,
  );
}
