/*
 * Runs one address through `fetchScreens` for a screen that sits in four different places of a
 * route configuration. Each case hides the same screen, whose `fetchData` records the match it is
 * given, so the expected match does not depend on how deep or behind what the screen lies.
 */
import { configureStore } from "@app/store/configureStore";
import type { RouteMatch } from "@core/router/matchPath";
import { expect, it } from "vitest";
import { withFunctionalAdjustPath } from "./AdjustPathRoute";
import { asyncComponentFactory } from "./asyncComponentFactory";
import { fetchScreens } from "./fetchScreens";
import type { RouteConfig, Screen } from "./RouteConfig";

const onDemand = (screen: Screen) =>
  asyncComponentFactory({ chunkName: "test", load: async () => ({ default: screen }) });
/**
 * A component that draws nothing and only carries `routes`, which the loader descends into once
 * the module is there.
 */
const table = (routes: RouteConfig[]) => Object.assign(() => null, { routes });
const path = "/shop/:code";

it.each<[string, (screen: Screen) => RouteConfig]>([
  ["in the frame", (component) => ({ path: "/", routes: [{ path, component }] })],
  ["behind a guard", (screen) => ({ path, component: onDemand(screen), render: () => null })],
  [
    "in a wrapper",
    (screen) => ({ path, component: onDemand(withFunctionalAdjustPath({ component: screen })) }),
  ],
  [
    "in a route table that is loaded on demand",
    (screen) => ({
      path: "/shop",
      component: onDemand(
        table([
          { path: "/shop", exact: true },
          { path, component: onDemand(screen) },
        ]),
      ),
    }),
  ],
])(
  "lets a screen %s load its data, with the query and the letters that it is drawn with",
  async (_place, entry) => {
    const matches: RouteMatch[] = [];
    const screen: Screen = () => null;
    screen.fetchData = async (_store, match) => {
      matches.push(match);
      return [];
    };

    await fetchScreens(configureStore(), [entry(screen)], "/shop/k%C3%BCche?s=a%26b");

    // The path arrives decoded but the query does not: turning `%26` into `&` would split the one
    // value `a&b` in two.
    expect(matches).toMatchObject([{ params: { code: "küche" }, url: "/shop/küche?s=a%26b" }]);
  },
);
