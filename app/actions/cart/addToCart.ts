import { openModal } from "@app/actions/modal";
import { trackEventAction } from "@app/actions/tracking";
import { actiontypes } from "@app/actiontypes";
import { cart } from "@app/api/cart";
import type { AppThunk } from "@app/reducer/reducers";
import { replaceUrl } from "@app/utils/historyutils";
import { getTrackingCartEventsPayload } from "@app/utils/trackingutils";
import type { EnhancedHistory } from "@core/history/types";
import type { ProductRecord } from "@core/product/types";

export interface CartAddition {
  product: ProductRecord;
  quantity?: number;
  configuredId?: string;
}

/** Puts a product into the cart and, unless told otherwise, shows it in the dialog of that notification. */
export function addToCart(
  { product, quantity = 1, configuredId }: CartAddition,
  notificationType: string,
  showDialog = true,
  history?: EnhancedHistory,
): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch({ type: actiontypes.ADD_TO_CART });
    try {
      const body = { productCode: product.code, quantity, ...(configuredId && { configuredId }) };
      const content = await cart(getState().config).addToCart(body);
      const tracked = getTrackingCartEventsPayload(product, quantity, "trackAddToCart");
      if (tracked) dispatch(trackEventAction(tracked));
      dispatch({ type: actiontypes.ADD_TO_CART_SUCCESS, data: content });
      if (!showDialog) return;
      dispatch(openModal({ content: product, notificationType }));
      // The configuration is done, so its parameters leave the address.
      if (configuredId && history) replaceUrl(history, history.location.pathname);
    } catch (error) {
      dispatch({ type: actiontypes.ADD_TO_CART_FAILURE, data: error });
    }
  };
}
