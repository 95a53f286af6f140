import type { ShopStore } from "@app/store/configureStore";
import type { Outcome } from "@core/requests/outcome";
import { parsePath } from "history";
import { loadScreens, type ShownScreen } from "./loadScreens";
import type { RouteConfig } from "./RouteConfig";

interface FetchedScreen extends ShownScreen {
  /** Of the requests without which it has nothing to show. */
  outcomes: Outcome[];
}

/** Lets the screens of an address load their data, side by side, before they are drawn. */
export async function fetchScreens(
  store: ShopStore,
  routes: RouteConfig[],
  address: string,
): Promise<FetchedScreen[]> {
  const { pathname = "/", search = "" } = parsePath(address);
  const screens = await loadScreens(routes, pathname);
  return Promise.all(
    screens.map(async ({ screen, match }) => {
      const fetched = await screen.fetchData?.(store, { ...match, url: match.url + search });
      return { screen, match, outcomes: [fetched ?? []].flat() };
    }),
  );
}
