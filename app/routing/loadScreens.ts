import { readablePath } from "@core/history/createHistory";
import { matchPath, type RouteMatch } from "@core/router/matchPath";
import type { RouteConfig, Screen } from "./RouteConfig";

export interface ShownScreen {
  screen: Screen;
  match: RouteMatch;
}

/**
 * Loads the modules of the screens that an address shows, from the frame inwards. Server and browser do this
 * before they draw, so that the markup of both agrees.
 */
export async function loadScreens(
  routes: RouteConfig[],
  pathname: string,
  outerMatch?: RouteMatch,
): Promise<ShownScreen[]> {
  for (const { path, exact, strict, component, routes: nested } of routes) {
    const match =
      (path === undefined && outerMatch) ||
      matchPath(readablePath(pathname), { path: path ?? "*", exact, strict });
    if (!match) continue;
    const screen = component?.loadScreen ? await component.loadScreen() : component;
    const inside = await loadScreens(nested ?? screen?.routes ?? [], pathname, match);
    return screen ? [{ screen, match }, ...inside] : inside;
  }
  return [];
}
