/** A point on the earth, in degrees. */
export interface Position {
  lat: number;
  lng: number;
}

/** A position that was found, and its postal code where it has one. */
export interface Place {
  position: Position;
  postalCode: string | null;
}
