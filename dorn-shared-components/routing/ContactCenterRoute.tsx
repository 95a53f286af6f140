import { Redirect } from "@core/router/Redirect";
import { Route, type RouteProps } from "@core/router/Route";
import { currentMessage } from "@shared/actions/contactcenter";
import { useSelector } from "react-redux";

/** Keeps a later step of the contact center closed until a message has been written. */
export function ContactCenterRoute(route: RouteProps & Required<Pick<RouteProps, "path" | "component">>) {
  const message = useSelector(currentMessage);
  return <Route {...route} render={message ? undefined : () => <Redirect to="/kontaktcenter" />} />;
}
