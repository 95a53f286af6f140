import { endPutOffSession } from "@app/actions/common/session";
import { setToolbarAction } from "@app/actions/toolbar";
import type { AppThunk } from "@app/reducer/reducers";
import { logoutAmazonPay } from "./amazonPay";
import { clearCheckoutStore } from "./checkoutInit";

export function leaveCheckout(): AppThunk {
  return (dispatch) => {
    dispatch(logoutAmazonPay());
    dispatch(clearCheckoutStore());
    dispatch(setToolbarAction({ type: "default" }));
    dispatch(endPutOffSession());
  };
}
