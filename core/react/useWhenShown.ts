import { useEffect } from "react";
import { useLatest } from "./useLatest";

/** Does something once, when the component has first been drawn. */
export function useWhenShown(action: () => void) {
  const latest = useLatest(action);
  useEffect(() => {
    latest.current();
  }, [latest]);
}
