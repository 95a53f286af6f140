import { Route } from "@core/router/Route";
import { Switch } from "@core/router/Switch";
import type { Location } from "history";
import type { RouteConfig } from "./RouteConfig";

/** Draws the first entry of the list that matches, with the route's, the extra and the entry's own properties. */
export function renderRoutes(
  routes?: RouteConfig[],
  extraProps: object | null = {},
  switchProps: { location?: Location } = {},
) {
  if (!routes) return null;
  return (
    <Switch {...switchProps}>
      {routes.map((entry, index) => (
        <Route
          key={entry.path ?? index}
          path={entry.path}
          exact={entry.exact}
          strict={entry.strict}
          render={(route) => {
            const properties = { ...route, ...extraProps, route: entry };
            if (entry.render) return entry.render(properties);
            return entry.component && <entry.component {...properties} />;
          }}
        />
      ))}
    </Switch>
  );
}
