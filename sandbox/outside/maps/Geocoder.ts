/*
 * Answers geocoding requests from the sandbox's list of places. A request becomes at most one
 * place, by position or by country and address, and resultOf gives that place the nested form in
 * which callers read it. The outcome reaches them through a callback with a status.
 */
import type { Position } from "@core/stores/Position";
import { isCountryCode } from "@sandbox/data/countries";
import { allPlaces, findPlace, metresBetween, type Place } from "@sandbox/data/places";
import { minBy } from "es-toolkit";
import { LatLng } from "./geometry";

interface Request {
  address?: string;
  componentRestrictions?: { country?: string };
  location?: Position;
}

type Callback = (results: ReturnType<typeof resultOf>[] | null, status: string) => void;

/** A position farther than this from every place lies in no postal district. */
const DISTRICT_METRES = 300_000;

export class Geocoder {
  geocode(request: Request, callback: Callback) {
    // A location wins over an address when a request has both.
    const place = request.location ? placeAt(request.location) : placeNamed(request);
    // Tells the two failures apart: an address of blanks is INVALID_REQUEST, one that matches no
    // place is ZERO_RESULTS.
    const isReadable = request.location ?? request.address?.trim();
    // The place is already known, but the callback must not run before geocode has returned.
    setTimeout(() => {
      if (place) callback([resultOf(place)], "OK");
      else callback(null, isReadable ? "ZERO_RESULTS" : "INVALID_REQUEST");
    });
  }
}

/**
 * Without a country that isCountryCode accepts, no search takes place and the result is undefined.
 */
function placeNamed({ address = "", componentRestrictions }: Request): Place | undefined {
  const country = componentRestrictions?.country?.toLowerCase() ?? "";
  return isCountryCode(country) ? findPlace(country, address) : undefined;
}

/**
 * The filter comes first, so minBy gets an empty list far from every place and returns undefined.
 */
function placeAt(position: Position): Place | undefined {
  const distanceTo = (place: Place) => metresBetween(position, place);
  return minBy(
    allPlaces.filter((place) => distanceTo(place) <= DISTRICT_METRES),
    distanceTo,
  );
}

function resultOf({ country, postalCode, town, lat, lng }: Place) {
  const part = (type: string, name: string) => ({ types: [type], short_name: name, long_name: name });
  return {
    geometry: { location: new LatLng(lat, lng) },
    address_components: [
      part("postal_code", postalCode),
      part("locality", town),
      part("country", country.toUpperCase()),
    ],
  };
}
