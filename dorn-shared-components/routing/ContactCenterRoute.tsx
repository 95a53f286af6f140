import { Redirect } from "@core/router/Redirect";
import { Route, type RouteProps } from "@core/router/Route";
import type { SharedState } from "@shared/reducers/reducers";
import { useSelector } from "react-redux";

/** Keeps a later step of the contact center closed until a message has been written. */
export function ContactCenterRoute(route: RouteProps & Required<Pick<RouteProps, "path" | "component">>) {
  const message = useSelector((state: SharedState) => state.sharedContactCenter.contactCenterData.message);
  return <Route {...route} render={message ? undefined : () => <Redirect to="/kontaktcenter" />} />;
}
