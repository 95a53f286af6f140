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

export class LatLngBounds {
  readonly corners: Position[] = [];

  constructor(...corners: (Position | LatLng | undefined)[]) {
    for (const corner of corners) if (corner) this.extend(corner);
  }

  extend(place: Position | LatLng) {
    this.corners.push(positionOf(place));
  }
}

export interface Point {
  x: number;
  y: number;
}

/** What a map shows: its middle as a point of the world, its zoom and its size in pixels. */
export interface View {
  centre: Point;
  zoom: number;
  width: number;
  height: number;
}

/** The world is a square of side 1, in Mercator's projection. */
export function worldPoint({ lat, lng }: Position): Point {
  return { x: 0.5 + lng / 360, y: 0.5 - Math.asinh(Math.tan((lat * Math.PI) / 180)) / (2 * Math.PI) };
}

/** The side of the world in pixels. */
export const worldSize = (zoom: number) => 256 * 2 ** zoom;

export function onScreen({ centre, zoom, width, height }: View, { x, y }: Point): Point {
  const size = worldSize(zoom);
  return { x: (x - centre.x) * size + width / 2, y: (y - centre.y) * size + height / 2 };
}

export function pixelsPerKilometre({ centre, zoom }: View): number {
  return (worldSize(zoom) * Math.cosh((0.5 - centre.y) * 2 * Math.PI)) / 40_075;
}
