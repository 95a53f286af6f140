import type { Position } from "@core/stores/Position";
import { isCountryCode } from "@sandbox/data/countries";
import { placesOf } from "@sandbox/data/places";
import { siteOf } from "@sandbox/host/sites";

/** What the phone answers when it is asked where it is. */
export type Whereabouts = Position | "refused" | "silent";

/** What a person can choose, by name; the phone starts at the first. */
export function whereaboutsAt(hostname: string): Map<string, Whereabouts> {
  const country = siteOf(hostname)?.country ?? "de";
  const home = placesOf(isCountryCode(country) ? country : "de");
  const abroad = placesOf(country === "at" ? "de" : "at").slice(0, 1);
  return new Map<string, Whereabouts>([
    ...home.map((place) => [`${place.postalCode} ${place.town}`, place] as const),
    ...abroad.map((place) => [`Abroad: ${place.town}`, place] as const),
    ["Permission refused", "refused"],
    ["No answer", "silent"],
  ]);
}

/** Takes the place of the browser's position service. */
export function positionService(whereabouts: () => Whereabouts | undefined) {
  return {
    getCurrentPosition(
      onFound: (answer: { coords: { latitude: number; longitude: number } }) => void,
      onFailure?: (error: { code: number; message: string }) => void,
    ) {
      const at = whereabouts() ?? "refused";
      if (at === "silent") return;
      setTimeout(() => {
        if (at === "refused") onFailure?.({ code: 1, message: "Permission refused" });
        else onFound({ coords: { latitude: at.lat, longitude: at.lng } });
      });
    },
  };
}
