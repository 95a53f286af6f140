import type { RouteProps } from "@core/router/Route";
import type { RouteProperties } from "@core/router/RouterContext";
import type { ComponentType } from "react";

/** A guard stands in for a route: with a path of its own in a switch, or inside a route that has matched. */
export interface GuardProps extends Omit<RouteProps, "component" | "render"> {
  component: ComponentType<RouteProperties>;
}
