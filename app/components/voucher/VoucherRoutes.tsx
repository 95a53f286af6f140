/*
 * Maps the two voucher addresses to their pages and everything else to the 404 page.
 */
import { Error404 } from "@app/components/error/Error404";
import { Route } from "@core/router/Route";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { VoucherDetail } from "./VoucherDetail";
import { VoucherOverview } from "./VoucherOverview";

/** The vouchers of the price card. */
export default function VoucherRoutes({ location }: Pick<RouteProperties, "location">) {
  // The route without a path stands last, as the fallback for what neither exact path takes; a
  // longer address such as /voucher/x ends there too.
  return (
    <Switch location={location}>
      <Route exact path="/voucher" component={VoucherOverview} />
      <Route exact path="/voucherdetail/:voucherName" component={VoucherDetail} />
      <Route component={Error404} />
    </Switch>
  );
}
