/*
 * Turns a typed text or the device's own location into a position with its postal code, or into
 * "abroad" when the country found is not one of the shop's. Both ways wait for the maps service
 * before their first lookup.
 */
import { getLocation, getLocationfromPostalCode, getPostalCode, loadGoogleMaps } from "@app/utils/maputils";
import type { Config } from "@core/configuration/configuration";
import { isShopCountry } from "@core/maps/placeLookups";
import type { Place } from "@core/stores/Position";

export async function findTypedPlace(config: Config, text: string): Promise<Place | "abroad"> {
  await loadGoogleMaps(config);
  const { position, country } = await getLocationfromPostalCode(config, text);
  if (!isShopCountry(config, country)) return "abroad";
  // The postal code is looked up from the position found, not taken from the typed text.
  const { postalCode } = await getPostalCode(position.lat, position.lng);
  return { position, postalCode };
}

export async function findDevicePlace(config: Config): Promise<Place | "abroad"> {
  await loadGoogleMaps(config);
  const position = await getLocation();
  const { postalCode, country } = await getPostalCode(position.lat, position.lng);
  return isShopCountry(config, country) ? { position, postalCode } : "abroad";
}
