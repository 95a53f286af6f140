/*
 * Reads the stores near a position and resets them again. Both work on the same request type,
 * which is how a reset reaches a request still under way.
 */
import { type AppRequest, outdate, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { product } from "@app/api/product";
import type { AppThunk } from "@app/reducer/reducers";
import type { StoreWithStock } from "@core/product/types";
import type { Position } from "@core/stores/Position";

/** Loads the stores near a position, each with whether it has the product. */
export function getProductAvailabilityInfoByPosition(
  productCode: string,
  position: Position,
): AppRequest<StoreWithStock[]> {
  return read({
    type: actiontypes.REQUEST_PRODUCT_AVAILABILITY,
    // An answer without a list counts as no stores.
    send: async ({ config }) =>
      (await product(config).getDeliveryInfoByPosition(productCode, position)).availabilityInfo ?? [],
  });
}

export function resetProductAvailabilityInfo(): AppThunk {
  return (dispatch) => {
    // Without this, an answer to an earlier position could fill the list again after the reset.
    dispatch(outdate(actiontypes.REQUEST_PRODUCT_AVAILABILITY));
    dispatch({ type: actiontypes.RESET_PRODUCT_AVAILABILITY });
  };
}
