import type { Config } from "@core/configuration/configuration";
import type { Position } from "@core/stores/Position";

export interface FoundPosition {
  position: Position;
  country: string | null;
}

export interface FoundPostalCode {
  postalCode: string | null;
  country: string | null;
}

/** What the lookups fail with: the app and the shared package each have their own words for it. */
interface Failures {
  noPositionService(): unknown;
  noGeocoder(): unknown;
  noPosition(status: string): unknown;
  noPostalCode(status: string): unknown;
}

/** Some devices never answer, such as those whose question for permission was swiped away. */
export const POSITION_PATIENCE = 20_000;

/** Asks the device where it is, and the maps service, whose script must be there, what lies where. */
export function placeLookups(failures: Failures) {
  function getLocation(): Promise<Position> {
    if (!navigator.geolocation) return Promise.reject(failures.noPositionService());
    let patience: ReturnType<typeof setTimeout>;
    return new Promise<Position>((resolve, reject) => {
      patience = setTimeout(() => reject(new Error("The device has named no position.")), POSITION_PATIENCE);
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ lat: coords.latitude, lng: coords.longitude }),
        reject,
      );
    }).finally(() => clearTimeout(patience));
  }

  /** Takes the name of a place as well, and looks in the shop's country only. */
  async function getLocationfromPostalCode(config: Config, address: string): Promise<FoundPosition> {
    const componentRestrictions = { country: config.get("countryCode") };
    const results = await geocode({ address, componentRestrictions }, failures.noPosition);
    const location = results[0]?.geometry.location;
    if (!location) throw failures.noPosition("ZERO_RESULTS");
    return {
      position: { lat: location.lat(), lng: location.lng() },
      country: extractDataFromGoogleMapsResult(results, "country"),
    };
  }

  async function getPostalCode(lat: number, lng: number): Promise<FoundPostalCode> {
    const results = await geocode({ location: { lat, lng } }, failures.noPostalCode);
    return {
      postalCode: extractDataFromGoogleMapsResult(results, "postal_code"),
      country: extractDataFromGoogleMapsResult(results, "country"),
    };
  }

  function geocode(request: google.maps.GeocoderRequest, failureOf: (status: string) => unknown) {
    return new Promise<google.maps.GeocoderResult[]>((resolve, reject) => {
      const geocoder = new google.maps.Geocoder();
      if (!geocoder.geocode) throw failures.noGeocoder();
      const answer = geocoder.geocode(request, (results, status) =>
        status === "OK" ? resolve(results ?? []) : reject(failureOf(status)),
      );
      // The service's own promise fails as well, and the callback has told why.
      Promise.resolve(answer).catch(() => undefined);
    });
  }

  return { getLocation, getLocationfromPostalCode, getPostalCode };
}

export function isShopCountry(config: Config, country: string | null): boolean {
  return (country ?? "").toUpperCase() === config.get("countryCode")?.toUpperCase();
}

/** The first part of this type in any of the results. */
function extractDataFromGoogleMapsResult(results: google.maps.GeocoderResult[], type: string): string | null {
  const parts = results.flatMap((result) => result.address_components ?? []);
  return parts.find(({ types }) => types.includes(type))?.short_name ?? null;
}
