import type { ShopStore } from "@app/store/configureStore";
import type { Outcome } from "@core/requests/outcome";
import type { RouteMatch } from "@core/router/matchPath";
import type { RouteProperties } from "@core/router/RouterContext";
import type { FunctionComponent, ReactNode } from "react";

/** One entry of a route list; the first that matches is drawn. */
export interface RouteConfig {
  /** Absent: every path. */
  path?: string;
  exact?: boolean;
  strict?: boolean;
  component?: Screen;
  /** Draws the entry in place of `component`, for example behind a guard; `component` still names the screen. */
  render?: (properties: ScreenProps) => ReactNode;
  /** All its addresses are one page: the screen stays, where every other path starts a new one. */
  isOnePage?: boolean;
  /** Nested entries, drawn by the entry's component. */
  routes?: RouteConfig[];
}

/** What the route table hands to a screen. */
export interface ScreenProps extends RouteProperties {
  route: RouteConfig;
}

export type Screen<Props = ScreenProps> = FunctionComponent<Props> & {
  /**
   * Loads what the screen needs before the server draws it. The match's `url` ends in the address's query. Resolves
   * with how the requests have ended without which the screen has nothing to show.
   */
  fetchData?: (store: ShopStore, match: RouteMatch) => Promise<Outcome | Outcome[]>;
  /** What a route table or a wrapper draws inside itself, so that those screens are loaded with it. */
  routes?: RouteConfig[];
  /** Loads the module of an on-demand screen. */
  loadScreen?: () => Promise<Screen<Props>>;
};
