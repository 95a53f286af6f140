import { type AppRequest, write } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { cart, type EnteredVoucher } from "@app/api/cart";
import type { Basket } from "@core/basket/Basket";

export function addVoucher(voucher: EnteredVoucher): AppRequest<Basket> {
  return write({
    type: actiontypes.ADD_VOUCHER,
    send: ({ config }) => cart(config).addVoucher(voucher),
    failureShownBy: "caller",
  });
}

export function removeVoucher(code: string): AppRequest<Basket> {
  return write({
    type: actiontypes.REMOVE_VOUCHER,
    key: code,
    send: ({ config }) => cart(config).removeVoucher({ code }),
    failureShownBy: "caller",
  });
}
