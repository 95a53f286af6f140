/*
 * Adds and removes vouchers as writes that take their turn among the other cart changes. Both hand
 * over getCart beside the command, since the request has to yield a whole cart. The caller shows
 * the failures.
 */
import { sendInTurn } from "@app/actions/basket/turns";
import type { AppRequest } from "@app/actions/requests";
import { write } from "@app/actions/writes";
import { actiontypes } from "@app/actiontypes";
import { cart, type EnteredVoucher } from "@app/api/cart";
import type { Basket } from "@core/basket/Basket";

export function addVoucher(voucher: EnteredVoucher): AppRequest<Basket> {
  return (dispatch, getState) =>
    dispatch(
      write({
        type: actiontypes.ADD_VOUCHER,
        send({ config }) {
          // Within send this name means the api's command and hides the action of the same name.
          const { addVoucher, getCart } = cart(config);
          return sendInTurn("cart", getState, () => addVoucher(voucher), getCart);
        },
        failureShownBy: "caller",
      }),
    );
}

export function removeVoucher(code: string): AppRequest<Basket> {
  return (dispatch, getState) =>
    dispatch(
      write({
        type: actiontypes.REMOVE_VOUCHER,
        key: code,
        send({ config }) {
          // Hides the outer action too, which would otherwise call itself.
          const { removeVoucher, getCart } = cart(config);
          return sendInTurn("cart", getState, () => removeVoucher({ code }), getCart);
        },
        failureShownBy: "caller",
      }),
    );
}
