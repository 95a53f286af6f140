import { showError } from "@app/actions/showError";
import type { AppThunk } from "@app/reducer/reducers";
import type { EnhancedHistory } from "@core/history/types";
import { getPaymentStatus } from "./getPaymentStatus";
import { storeOrderCode } from "./orderCode";

/**
 * For a customer who has gone back while their order was being placed. No provider opens for them any more, but some
 * orders stand without one, such as those by invoice.
 */
export function settleLateOrder(orderCode: string, history: EnhancedHistory): AppThunk<Promise<void>> {
  return async (dispatch) => {
    storeOrderCode(orderCode);
    const { state, failure } = await dispatch(getPaymentStatus({ orderCode }));
    if (state === "done") history.push("/checkout/thankyou");
    else if (failure) showError("error.title.attention", failure);
  };
}
