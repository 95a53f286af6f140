import type { Config } from "@core/configuration/configuration";
import { osUtils } from "@core/device/osUtils";
import { environment } from "@core/environment";
import { placeLookups } from "@core/maps/placeLookups";
import { loadScript } from "@core/scripts/loadScript";
import { addressText } from "@core/stores/addressTexts";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { safeEncode } from "@core/urls/safeEncode";
import { replaceResources } from "./commonutils";

let mapsLoad: Promise<void> | undefined;

/** The maps service's script is asked for once in a run, also when it does not come. */
export function loadGoogleMaps(config: Config): Promise<void> {
  mapsLoad ??= loadScript(scriptAddress(config));
  return mapsLoad;
}

export const { getLocation, getLocationfromPostalCode, getPostalCode } = placeLookups({
  noPositionService: () => "no geolocation in navigator",
  noGeocoder: () => "Geocode not found",
  noPosition: () => "INVALID_REQUEST",
  noPostalCode: (status) => status,
});

/** The back end writes 0 for a coordinate that it does not know; such a store gets no marker. */
export function setSubsidiaryMarker(
  config: Config,
  map: google.maps.Map | undefined,
  lat: number | undefined,
  lng: number | undefined,
  isWarehouse = false,
): google.maps.Marker | null {
  if (!map || !lat || !lng) return null;
  const icon = config.get(isWarehouse ? "map.iconWarehouse" : "map.icon") ?? "";
  return new google.maps.Marker({
    map,
    position: { lat, lng },
    icon: replaceResources(config, icon),
    title: config.get("map.title"),
  });
}

/** The link that shows an address in the device's maps application. */
export function getMapsLink(address: string): string {
  return geoLink(address) ?? `${getMapsVersion()}?q=${safeEncode(`DORN, ${address}`)}&z=16`;
}

/** The link that starts a route to a store; none when its address is incomplete. */
export function openRoute(subsidiary?: Pick<Subsidiary, "address"> | null): string | undefined {
  const address = addressText(subsidiary?.address);
  return address && getRouteLink(address);
}

function getRouteLink(address: string): string {
  return geoLink(address) ?? `${getMapsVersion()}?daddr=${safeEncode(address)}&amp;ll=`;
}

function geoLink(address: string): string | undefined {
  const isAndroidApp = environment().isNative && globalThis.dornPhone?.platformId === "android";
  return isAndroidApp ? `geo:0,0?q=${address}` : undefined;
}

function getMapsVersion(): string {
  if (!osUtils.is("ios")) return "http://maps.google.com/maps";
  return `${(osUtils.version?.major ?? 0) >= 6 ? "maps" : "http"}://maps.apple.com/maps`;
}

function scriptAddress(config: Config): string {
  const query = new URLSearchParams({
    key: config.get("googleMapsApiKey") ?? "",
    language: config.get("googleMapLanguageCode") ?? "",
  });
  return `${config.get("map.scriptUrl")}?${query}`;
}
