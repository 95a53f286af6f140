/*
 * Starts loading the cart, the reservation and the wishlist side by side; callers can't wait for
 * them, nor rely on their order.
 */
import { getCartAction } from "@app/actions/cart/getCartAction";
import { getReservationCartAction } from "@app/actions/reservation/reservationCart";
import { getWishlist } from "@app/actions/wishlist/wishlist";
import type { AppThunk } from "@app/reducer/reducers";

export function reloadBaskets(): AppThunk {
  return (dispatch) => {
    void dispatch(getCartAction());
    void dispatch(getReservationCartAction());
    void dispatch(getWishlist());
  };
}
