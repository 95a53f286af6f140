import { type RefObject, useEffect } from "react";
import { useLatest } from "./useLatest";

/** Tells of every click and touch outside an element, those included that somebody stops on their way. */
export function usePressOutside(element: RefObject<Element | null>, onPressOutside: () => void) {
  const latest = useLatest(onPressOutside);

  useEffect(() => {
    function onPress({ target }: Event) {
      if (!(target instanceof Node && element.current?.contains(target))) latest.current();
    }
    document.addEventListener("click", onPress, true);
    document.addEventListener("touchend", onPress, true);
    return () => {
      document.removeEventListener("click", onPress, true);
      document.removeEventListener("touchend", onPress, true);
    };
  }, [element, latest]);
}
