import { showError } from "@app/actions/showError";
import { isRefusal } from "@app/api/createApiForEndpoint";
import type { AppDispatch } from "@app/reducer/reducers";
import type { ProductBase } from "@core/product/types";
import { addToWishlist, getWishlist } from "./wishlist";

/** Puts products on the wish list one after the other, and loads the list once when none is waiting any more. */
export function createWishlistQueue(dispatch: AppDispatch): (product: ProductBase) => void {
  let waiting = 0;
  let lastTurn = Promise.resolve();

  async function add(product: ProductBase) {
    const { failure } = await dispatch(addToWishlist(product, null, true));
    // What is refused is on the list already.
    if (failure && !isRefusal(failure)) showError(null, failure);
    waiting -= 1;
    if (waiting === 0) await dispatch(getWishlist());
  }

  return (product) => {
    waiting += 1;
    lastTurn = lastTurn.then(() => add(product));
  };
}
