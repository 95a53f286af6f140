/*
 * Keeps the reservation below "/reservation", apart from the cart although it uses the same Basket
 * type. Entries are added or set first, then a shop is looked up by position or code, and
 * placeReservation sends the final request. The changes are POSTs and fetch a CSRF token before
 * they leave.
 */
import type { Basket, QuantityChange } from "@core/basket/Basket";
import type { ReservationRequest, ReservationShopAnswer } from "@core/basket/Reservation";
import type { Config } from "@core/configuration/configuration";
import type { CheckoutOrder } from "@core/order/CheckoutOrder";
import type { Position } from "@core/stores/Position";
import type { SubsidiaryAvailability } from "@core/stores/Subsidiary";
import { createApiForEndpoint } from "./createApiForEndpoint";

export function reservation(config: Config) {
  const api = createApiForEndpoint("/reservation", config);
  return {
    getReservation: () => api.get<Basket>("content"),
    addToReservation: (data: QuantityChange) => api.post<Basket>("addproduct", { data }),
    updateCartEntry: (data: QuantityChange) => api.post<Basket>("setproduct", { data }),
    // The position goes in params and not in the path, so an address noted for the site cache does
    // not contain it.
    getReservationShops: ({ lat, lng }: Position) =>
      api.get<SubsidiaryAvailability[]>("subsidiarylist", { params: { latitude: lat, longitude: lng } }),
    getReservationShopDetails: (storeCode: string) =>
      api.get<ReservationShopAnswer>("subsidiarydetail", { params: { storeCode } }),
    placeReservation: (data: ReservationRequest) => api.post<CheckoutOrder>("create", { data }),
  };
}
