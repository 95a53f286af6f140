import type { EnhancedHistory } from "@core/history/types";
import type { Location } from "history";
import { createContext, useContext } from "react";
import type { RouteMatch } from "./matchPath";

/** What the screens report to the server that renders them. */
export interface StaticContext {
  status?: number;
  /** Where the address has moved to. */
  url?: string;
}

/** What a matched route hands to its screen. */
export interface RouteProperties {
  match: RouteMatch;
  location: Location;
  history: EnhancedHistory;
  /** On the server only. */
  staticContext?: StaticContext;
}

export const RouterContext = createContext<RouteProperties | null>(null);

/** The nearest route above the component; its location stays while a leaving screen is still drawn. */
export function useRouter(): RouteProperties {
  const router = useContext(RouterContext);
  if (!router) throw new Error("This component needs the router above it.");
  return router;
}

export const useLocation = (): Location => useRouter().location;
