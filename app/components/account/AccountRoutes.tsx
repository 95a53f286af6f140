/*
 * Ties the paths below "/account" to their screens and draws the one that fits the current
 * location. Entries come from two builders: one names path and screen alone, the other adds a
 * render function that puts the screen behind AuthenticatedRoute. The order screens pass through a
 * further step, where a feature flag picks between two shared pages. The finished table also hangs
 * on the exported component, so the routes can be read without rendering it.
 */
import { Error404 } from "@app/components/error/Error404";
import { AuthenticatedRoute } from "@app/routing/AuthenticatedRoute";
import { FeatureFlagRoute } from "@app/routing/FeatureFlagRoute";
import type { RouteConfig, Screen } from "@app/routing/RouteConfig";
import { renderRoutes } from "@app/routing/renderRoutes";
import * as screens from "@app/routing/screens";
import type { RouteProperties } from "@core/router/RouterContext";
import Account from "./Account";
import { AccountEmailAndPassword } from "./AccountEmailAndPassword";
import { AccountNotifications } from "./AccountNotifications";
import { AccountAddressSelection } from "./addresses/AccountAddressSelection";
import { AddAddress } from "./addresses/AddAddress";
import { EditAddress } from "./addresses/EditAddress";
import { AccountPasswordForgot } from "./passwords/AccountPasswordForgot";
import { AccountPasswordReset } from "./passwords/AccountPasswordReset";
import { AccountPasswordResetSuccess } from "./passwords/AccountPasswordResetSuccess";
import { AccountPasswordResetTokenInvalid } from "./passwords/AccountPasswordResetTokenInvalid";
import { AccountPersonalData } from "./personaldata/AccountPersonalData";

type AccountScreen = Screen<RouteProperties>;

/**
 * The builders and the two order components are declared further down, which works because
 * function declarations are hoisted; as const arrow functions they would throw here while the
 * module loads. The entry without a path names no address of its own and stands last, as the
 * catch-all for whatever the others leave over.
 */
const routes: RouteConfig[] = [
  open("", Account),
  open("/passwordforgot", AccountPasswordForgot),
  open("/passwordreset", AccountPasswordReset),
  open("/forgotpasswordsuccess", AccountPasswordResetSuccess),
  open("/resetPassword", AccountPasswordReset),
  open("/passwordResetTokenInvalid", AccountPasswordResetTokenInvalid),
  guarded("/notifications", AccountNotifications),
  guarded("/personaldata", AccountPersonalData),
  guarded("/emailandpassword", AccountEmailAndPassword),
  guarded("/orders/:code/:parentordercode?", OrderDetail),
  guarded("/orders", OrderOverview),
  guarded("/onlineofflineorder", screens.SharedOnlineOfflineOrderOverviewPage),
  guarded("/onlineofflineorder/:code/:parentordercode?", screens.SharedOnlineOfflineOrderDetailPage),
  guarded("/addresses", AccountAddressSelection),
  guarded("/addresses/add", AddAddress),
  guarded("/addresses/edit/:id", EditAddress),
  { component: Error404 },
];

/** Everything below "/account". */
export default function AccountRoutes({ location }: Pick<RouteProperties, "location">) {
  return renderRoutes(routes, null, { location });
}
AccountRoutes.routes = routes;

function open(path: string, component: AccountScreen): RouteConfig {
  // An empty path gives "/account" itself. As matches are exact, "/account/orders" does not also
  // claim "/account/orders/12", which belongs to the entry with ":code".
  return { path: `/account${path}`, exact: true, component };
}

function guarded(path: string, component: AccountScreen): RouteConfig {
  // The spread leaves the component in the entry beside render, so both ways to the screen are
  // present in a guarded route.
  return {
    ...open(path, component),
    render: (route) => <AuthenticatedRoute {...route} component={component} />,
  };
}

/**
 * Uses the same flag as OrderDetail, so list and detail change over together. The fallback is the
 * page that "/account/onlineofflineorder" shows directly.
 */
function OrderOverview(route: RouteProperties) {
  return (
    <FeatureFlagRoute
      {...route}
      featureFlag="responsive.order.enabled"
      component={screens.SharedOrderOverviewPage}
      fallbackComponent={screens.SharedOnlineOfflineOrderOverviewPage}
    />
  );
}

function OrderDetail(route: RouteProperties) {
  return (
    <FeatureFlagRoute
      {...route}
      featureFlag="responsive.order.enabled"
      component={screens.SharedOrderDetailPage}
      fallbackComponent={screens.SharedOnlineOfflineOrderDetailPage}
    />
  );
}
