/*
 * Decides from the config and the current address whether to draw the route or redirect. The
 * checks go from wide to narrow: the whole feature, then appointments, then the wording of the
 * path.
 */
import { orderStatusPaths, pathContains } from "@app/utils/orderStatusPaths";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import { Redirect } from "@core/router/Redirect";
import { Route } from "@core/router/Route";
import { useLocation } from "@core/router/RouterContext";
import type { Location } from "history";
import type { GuardProps } from "./GuardProps";

/** Leads away from what is switched off, and from the English path to the country's own. It guards both variants. */
export function OrderStatusRoute(route: GuardProps) {
  const target = redirectOf(useAppContext().config, useLocation());
  return target ? <Redirect to={target} /> : <Route {...route} />;
}

function redirectOf(config: Config, { pathname, search, hash }: Location): string | undefined {
  if (!config.supports("orderstatusNew")) return "/";

  const { isEmbedded, overview } = orderStatusPaths(config, pathname);
  if (pathContains(pathname, "/appointment/") && !config.supports("orderstatusAppointment")) return overview;
  // Comes after the appointment check: an embedded page can still be sent to the overview, but its
  // path is not localized.
  if (isEmbedded) return undefined;

  // If the configured route is "bestellstatus", /OrderStatus/inquiry/7 becomes /bestellstatus/7.
  // An unchanged path gives undefined, so the page does not redirect to itself.
  const localized = pathname.replace(/orderstatus/i, config.route("orderstatus")).replace(/\/inquiry/i, "");
  return localized === pathname ? undefined : localized + search + hash;
}
