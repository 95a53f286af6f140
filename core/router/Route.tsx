import type { Location } from "history";
import type { ComponentType, ReactNode } from "react";
import { matchPath, type PathPattern } from "./matchPath";
import { type RouteProperties, RouterContext, useRouter } from "./RouterContext";

export interface RouteProps extends Partial<PathPattern> {
  /** The location to match; that of the surroundings when absent. */
  location?: Location;
  component?: ComponentType<RouteProperties>;
  render?: (route: RouteProperties) => ReactNode;
}

/** Draws its screen while the location matches; without a path it continues the match around it. */
export function Route({ path, exact, strict, location, component: Screen, render }: RouteProps) {
  const router = useRouter();
  const shown = location ?? router.location;
  const match = path === undefined ? router.match : matchPath(shown.pathname, { path, exact, strict });
  if (!match) return null;

  const route = { ...router, match, location: shown };
  return (
    <RouterContext value={route}>{render ? render(route) : Screen && <Screen {...route} />}</RouterContext>
  );
}
