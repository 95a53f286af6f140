/*
 * Ends the wallet login, then clears the checkout's store, resets its toolbar and ends a session
 * whose end was put off.
 */
import { endPutOffSession } from "@app/actions/common/session";
import { resetToolbar } from "@app/actions/toolbar";
import type { AppThunk } from "@app/reducer/reducers";
import { logoutAmazonPay } from "./amazonPay";
import { clearCheckoutStore } from "./checkoutInit";

export function leaveCheckout(): AppThunk {
  return (dispatch) => {
    dispatch(logoutAmazonPay());
    dispatch(clearCheckoutStore());
    dispatch(resetToolbar("checkout"));
    dispatch(endPutOffSession());
  };
}
