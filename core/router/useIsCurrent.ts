import { useIsMounted } from "@core/react/useIsMounted";
import { useCallback } from "react";
import { useRouter } from "./RouterContext";

/**
 * Tells, after a wait, whether the customer is still on this screen. One that was left stays a moment under the
 * next, and must not lead anywhere then.
 */
export function useIsCurrent(): () => boolean {
  const { history, location } = useRouter();
  const { pathname } = location;
  const isMounted = useIsMounted();
  return useCallback(
    () => isMounted.current && history.location.pathname === pathname,
    [isMounted, history, pathname],
  );
}
