import { useLatest } from "@core/react/useLatest";
import { useIsCurrent } from "@core/router/useIsCurrent";
import { useRef } from "react";

/**
 * For a way to the summary that takes several requests. `take` ignores a second press while one is under way;
 * `isWanted` tells, after a wait, whether the customer is still here and has not chosen another way to pay.
 */
export function useRoad(isOpen: boolean) {
  const isCurrent = useIsCurrent();
  const latestIsOpen = useLatest(isOpen);
  const isUnderWay = useRef(false);

  async function take(road: () => Promise<unknown>) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    await road().finally(() => {
      isUnderWay.current = false;
    });
  }

  return { take, isWanted: () => isCurrent() && latestIsOpen.current };
}
