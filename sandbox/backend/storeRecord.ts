import type { Position } from "@core/stores/Position";
import type { Subsidiary } from "@core/stores/Subsidiary";
import type { CountryCode } from "@sandbox/data/countries";
import { metresBetween } from "@sandbox/data/places";
import { type Store, storesOf } from "@sandbox/data/stores";
import { textFor } from "@sandbox/texts/text";

/** A store that was found near a position, with its distance in metres. */
export type NearStore = Store & { distance: number };

const NEAR_METRES = 200_000;

/** The stores that are worth the way from a position, the nearest first. */
export function storesNear(country: CountryCode, position: Position): NearStore[] {
  return storesOf(country)
    .map((store) => ({ ...store, distance: metresBetween(position, store) }))
    .filter(({ distance }) => distance <= NEAR_METRES)
    .sort((one, other) => one.distance - other.distance);
}

/** A store as every answer names it. */
export function storeRecord(store: Store & { distance?: number }): Subsidiary {
  return {
    code: store.code,
    name: store.name,
    type: store.isWarehouse ? "WAREHOUSE" : "STORE",
    restType: "Subsidiary",
    distance: store.distance,
    openingHours: textFor(store.country, store.hours),
    timendoGroupId: store.appointmentGroup,
    address: {
      street: store.street,
      streetNumber: store.streetNumber,
      postalcode: store.postalCode,
      town: store.town,
      phone1: store.phone,
      fax: store.fax,
      email: store.email,
      latitude: store.lat,
      longitude: store.lng,
    },
  };
}
