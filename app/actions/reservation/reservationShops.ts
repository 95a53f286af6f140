/*
 * Loads the stores where the cart can be reserved and the details of one of them, and makes the
 * action for the chosen store. Both requests convert the answer inside send, so what the request
 * yields has the types of the core and not those of the back end, and an error in the conversion
 * rejects send too.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { reservation } from "@app/api/reservation";
import { convertReservationShops, convertShopDetails } from "@app/utils/convertBaskets";
import type { ReservationShopDetails } from "@core/basket/Reservation";
import type { Position } from "@core/stores/Position";
import type { SubsidiaryAvailability } from "@core/stores/Subsidiary";

/** The stores near a position, each with how much of the reservation cart it has. */
export function getReservationShopsAction(position: Position): AppRequest<SubsidiaryAvailability[]> {
  return read({
    type: actiontypes.REQUEST_RESERVATION_SHOPS,
    send: async ({ config }) =>
      convertReservationShops(await reservation(config).getReservationShops(position)),
  });
}

export function getReservationShopDetailsAction(storeCode: string): AppRequest<ReservationShopDetails> {
  return read({
    type: actiontypes.REQUEST_RESERVATION_SHOP,
    send: async ({ config }) =>
      convertShopDetails(await reservation(config).getReservationShopDetails(storeCode)),
  });
}

/**
 * The code may be null, for no choice. It goes into the action unchecked against the loaded
 * stores.
 */
export function selectReservationShopAction(storeCode: string | null) {
  return { type: actiontypes.SELECT_RESERVATION_SHOP, data: storeCode };
}
