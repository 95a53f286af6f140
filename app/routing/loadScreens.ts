import { tellUnreachable } from "@app/start/tellUnreachable";
import { reloadOnce } from "@app/utils/reloadOnce";
import type { Config } from "@core/configuration/configuration";
import { readablePath } from "@core/history/createHistory";
import { matchPath, type RouteMatch } from "@core/router/matchPath";
import { storage } from "@core/storage/storage";
import type { RouteConfig, Screen } from "./RouteConfig";

/** Milliseconds from a failed try to the next one. */
const NEXT_TRY = 10_000;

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

/**
 * The same for a page that the server has drawn: it stays readable until the modules are there that bring it to life,
 * however long they take.
 */
export async function loadServedScreens(
  routes: RouteConfig[],
  pathname: string,
  config: Config,
): Promise<void> {
  let takeNoticeBack: (() => void) | undefined;
  for (;;) {
    try {
      await loadScreens(routes, pathname);
      takeNoticeBack?.();
      return;
    } catch (reason) {
      console.error(reason);
      // Under an indicator there is nothing to read, and the screen itself says what is wrong.
      if (document.querySelector("#react .app-loading-indicator")) return;
      // A reload brings a module that is gone after a release, but makes one that is on its way begin anew.
      const isLate = reason instanceof DOMException && reason.name === "TimeoutError";
      if (!isLate) {
        if (!(await reloadOnce(storage))) takeNoticeBack ??= tellUnreachable(config);
        await new Promise((resolve) => setTimeout(resolve, NEXT_TRY));
      }
    }
  }
}
