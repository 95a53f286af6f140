import type { ShopStore } from "@app/store/configureStore";
import { parsePath } from "history";
import { loadScreens, type ShownScreen } from "./loadScreens";
import type { RouteConfig } from "./RouteConfig";

/** Lets the screens of an address load their data, side by side, before they are drawn. */
export async function fetchScreens(
  store: ShopStore,
  routes: RouteConfig[],
  address: string,
): Promise<ShownScreen[]> {
  const { pathname = "/", search = "" } = parsePath(address);
  const screens = await loadScreens(routes, pathname);
  await Promise.all(
    screens.map(({ screen, match }) => screen.fetchData?.(store, { ...match, url: match.url + search })),
  );
  return screens;
}
