import type { Position } from "@core/stores/Position";

export class LatLng {
  readonly #position: Position;

  constructor(lat: number | Position | LatLng, lng = 0) {
    this.#position = typeof lat === "number" ? { lat, lng } : positionOf(lat);
  }

  lat = () => this.#position.lat;
  lng = () => this.#position.lng;
  toJSON = () => this.#position;
}

/** The service takes a position in either form. */
export function positionOf(place: Position | LatLng): Position {
  return place instanceof LatLng ? place.toJSON() : place;
}
