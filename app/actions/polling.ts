import { awaitsOrder } from "@app/actions/checkout/payment/orderCode";
import { common } from "@app/api/common";
import type { AppThunk } from "@app/reducer/reducers";
import { environment } from "@core/environment";

/** Leaves the server-error page as soon as the back end answers again. */
export function PollingAction(): AppThunk<Promise<void>> {
  return async (_dispatch, getState) => {
    try {
      await common(getState().config).getCSRFToken();
    } catch {
      return;
    }
    // Who has come back from a provider into the outage has yet to hear of their order.
    const orderPath = awaitsOrder() && "/checkout/close";
    // The way back must not lead to the server-error page.
    if (!environment().isNative) return window.location.replace(orderPath || "/");
    // The phone app only has another hash then.
    window.location.replace("#");
    setTimeout(() => {
      // Not before: this page would follow it, and knows no features yet.
      if (orderPath) window.history.replaceState(null, "", `#${orderPath}`);
      window.location.reload();
    }, 300);
  };
}
