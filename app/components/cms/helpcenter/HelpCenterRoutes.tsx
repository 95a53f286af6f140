/*
 * Chooses the screen for addresses of the help center; the route without a path stands last, as
 * the fallback for those that match neither pattern.
 */
import { Error404 } from "@app/components/error/Error404";
import { Route } from "@core/router/Route";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { CmsPage } from "../screens/CmsPage";
import { HelpCenterPage } from "./HelpCenterPage";

export default function HelpCenterRoutes({ location }: Pick<RouteProperties, "location">) {
  return (
    <Switch location={location}>
      <Route path="/helpcenteroverview/code/:code" exact component={HelpCenterOverviewPage} />
      <Route path="/helpcenter/code/:code" exact component={HelpCenterPage} />
      <Route component={Error404} />
    </Switch>
  );
}

/**
 * Stands outside the routes so that it stays the same component between renders; one created
 * inside would be mounted anew.
 */
const HelpCenterOverviewPage = (route: RouteProperties) => <CmsPage {...route} showTitle={false} />;
