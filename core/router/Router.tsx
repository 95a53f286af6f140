import type { EnhancedHistory } from "@core/history/types";
import { type ReactNode, useMemo, useSyncExternalStore } from "react";
import { RouterContext, type StaticContext } from "./RouterContext";

interface RouterProps {
  history: EnhancedHistory;
  staticContext?: StaticContext;
  children?: ReactNode;
}

/**
 * Draws its children again on every change of the location. It reads the location from the history: a listener
 * before it may already have moved on from the one that was announced.
 */
export function Router({ history, staticContext, children }: RouterProps) {
  const currentLocation = () => history.location;
  const location = useSyncExternalStore(history.listen, currentLocation, currentLocation);
  const router = useMemo(() => {
    const match = { params: {}, url: "/", path: "/", isExact: location.pathname === "/" };
    return { match, location, history, staticContext };
  }, [location, history, staticContext]);

  return <RouterContext value={router}>{children}</RouterContext>;
}
