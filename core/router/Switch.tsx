import type { Location } from "history";
import { Children, isValidElement, type ReactElement, type ReactNode } from "react";
import { matchPath, type PathPattern, type RouteMatch } from "./matchPath";
import { RouterContext, useRouter } from "./RouterContext";

interface SwitchProps {
  /** Stays with the given location, also while the page has moved on. */
  location?: Location;
  /** Routes, or guards that take `path` and `exact` like a route. */
  children?: ReactNode;
}

/** Draws the first of its routes that matches. */
export function Switch({ location, children }: SwitchProps) {
  const router = useRouter();
  const shown = location ?? router.location;

  let taken: { element: ReactElement; match: RouteMatch } | undefined;
  // Not Children.toArray: its keys would mount a screen anew that two routes share.
  Children.forEach(children, (element) => {
    if (taken || !isValidElement<Partial<PathPattern>>(element)) return;
    const { path, exact, strict } = element.props;
    const match = path === undefined ? router.match : matchPath(shown.pathname, { path, exact, strict });
    if (match) taken = { element, match };
  });
  if (!taken) return null;

  const route = { ...router, match: taken.match, location: shown };
  return <RouterContext value={route}>{taken.element}</RouterContext>;
}
