import { openModal } from "@app/actions/modal";
import { type AppRequest, write } from "@app/actions/requests";
import { trackEventAction } from "@app/actions/tracking";
import { actiontypes } from "@app/actiontypes";
import { cart } from "@app/api/cart";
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
): AppRequest {
  return async (dispatch) => {
    const body = { productCode: product.code, quantity, ...(configuredId && { configuredId }) };
    const outcome = await dispatch(
      write({
        type: actiontypes.ADD_TO_CART,
        key: configuredId ?? product.code,
        send: ({ config }) => cart(config).addToCart(body),
        beforeSuccess() {
          const tracked = getTrackingCartEventsPayload(product, quantity, "trackAddToCart");
          if (tracked) dispatch(trackEventAction(tracked));
        },
      }),
    );
    if (outcome.state === "done" && showDialog) {
      dispatch(openModal({ content: product, notificationType }));
      // The configuration is done, so its parameters leave the address.
      if (configuredId && history) replaceUrl(history, history.location.pathname);
    }
    return outcome;
  };
}
