import type { Position } from "@core/stores/Position";
import { vi } from "vitest";

/** A place that the maps service finds by its text and by its latitude. */
export interface KnownPlace extends Position {
  text: string;
  postalCode?: string;
  country: string;
}

export const graz = { text: "Graz", postalCode: "8010", country: "AT", lat: 47, lng: 15 };
export const linz = { text: "Linz", postalCode: "4020", country: "AT", lat: 48, lng: 14 };
export const dresden = { text: "Dresden", postalCode: "01067", country: "DE", lat: 51, lng: 13 };
/** Has no postal code. */
export const dachstein = { text: "Dachstein", country: "AT", lat: 47.5, lng: 13.6 };

/** Takes the place of the maps service for the running test. It answers for a place when `whenAsked` has resolved. */
export function answerMaps(whenAsked: (place?: KnownPlace) => unknown = () => undefined) {
  const places: KnownPlace[] = [graz, linz, dresden, dachstein];
  class Geocoder {
    async geocode(
      { address, location }: { address?: string; location?: Position },
      callback: (results: unknown, status: string) => void,
    ) {
      const place = places.find(
        ({ text, postalCode, lat }) => address === text || address === postalCode || location?.lat === lat,
      );
      await whenAsked(place);
      callback(place ? resultsOf(place) : null, place ? "OK" : "ZERO_RESULTS");
    }
  }
  vi.stubGlobal("google", { maps: { Geocoder } });
  vi.spyOn(document.head, "append").mockImplementation((script) => {
    if (script instanceof HTMLScriptElement) script.dispatchEvent(new Event("load"));
  });
}

/** Takes the place of the device's position service. */
export function answerPosition(answer: Position | "refused" | "silent") {
  function getCurrentPosition(onFound: (found: unknown) => void, onFailure: (error: unknown) => void) {
    if (answer === "refused") onFailure({ code: 1 });
    else if (answer !== "silent") onFound({ coords: { latitude: answer.lat, longitude: answer.lng } });
  }
  vi.stubGlobal("navigator", { geolocation: { getCurrentPosition } });
}

/** The postal code stands in a later result than the position, as it often does. */
const resultsOf = ({ lat, lng, country, postalCode }: KnownPlace) => [
  {
    geometry: { location: { lat: () => lat, lng: () => lng } },
    address_components: [{ types: ["country", "political"], short_name: country }],
  },
  { address_components: [{ types: ["postal_code"], short_name: postalCode }] },
];
