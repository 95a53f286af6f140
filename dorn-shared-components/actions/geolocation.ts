/*
 * Finds a place, that is a position with its postal code, from typed text or from the device. Both
 * entry points go through lookUp, which first outdates earlier lookups, then reads the position
 * and at last has it converted to a postal code. A failed step ends the chain, and its outcome
 * becomes that of the whole lookup. Failures are thrown as records by failWith, with a code where
 * the reason is known.
 */
import type { Config } from "@core/configuration/configuration";
import { isShopCountry } from "@core/maps/placeLookups";
import type { Place, Position } from "@core/stores/Position";
import { actionTypes } from "@shared/actionTypes";
import type { SharedThunk } from "@shared/reducers/reducers";
import { failWith } from "@shared/utils/failWith";
import { getLocation, getLocationfromPostalCode, getPostalCode } from "@shared/utils/maputils";
import { isPlainObject } from "es-toolkit";
import { outdate, read, type SharedRequest } from "./requests";

/** Finds the position of a typed postal code or place, and then the postal code of that position. */
export function getLocationByValue(text: string): SharedRequest<Place> {
  return lookUp(actionTypes.SHARED_GET_LOCATION_BY_VALUE, async (config) => {
    const found = await getLocationfromPostalCode(config, text).catch(failLookup);
    if (isPosition(found.position)) return found.position;
    return failWith({ code: "shared.error.geolocation.unexpectedPositionData", unexpectedData: found });
  });
}

/** The same for where the device is. */
export function getByCurrentLocation(): SharedRequest<Place> {
  return lookUp(actionTypes.SHARED_GET_CURRENT_LOCATION, async () => {
    const position = await getLocation().catch(failLookup);
    if (isPosition(position)) return position;
    return failWith({ code: "shared.error.geolocation.unexpectedPosition", unexpectedData: position });
  });
}

export function convertCoordinatesToPostalCode(lat: number, lng: number): SharedRequest<string | null> {
  return read({
    type: actionTypes.SHARED_CONVERT_COORDINATES_TO_POSTALCODE,
    async send({ config }) {
      // Refused before anything is sent, since this function can also be called directly with
      // coordinates that lookUp has not checked.
      if (!isPosition({ lat, lng })) failWith({ code: "shared.error.geolocation.unexpectedSearchValue" });
      const { postalCode, country } = await getPostalCode(lat, lng).catch(failLookup);
      // A position outside the shop's countries fails even though a postal code was found. Only
      // this record carries display and the title and message keys.
      if (isShopCountry(config, country)) return postalCode;
      return failWith({
        code: "shared.error.geolocation.wrongCountry",
        display: true,
        titleKey: "shared.error.geolocation.title.wrongCountry",
        messageKey: "shared.error.geolocation.message.wrongCountry",
      });
    },
  });
}

/** Gives up the lookup that runs, at whichever step it is. */
export function outdateLookups(): SharedThunk {
  return (dispatch) => {
    dispatch(outdate(actionTypes.SHARED_GET_LOCATION_BY_VALUE));
    dispatch(outdate(actionTypes.SHARED_GET_CURRENT_LOCATION));
    dispatch(outdate(actionTypes.SHARED_CONVERT_COORDINATES_TO_POSTALCODE));
  };
}

function lookUp(
  type: "SHARED_GET_LOCATION_BY_VALUE" | "SHARED_GET_CURRENT_LOCATION",
  findPosition: (config: Config) => Promise<Position>,
): SharedRequest<Place> {
  return async (dispatch) => {
    // Has to come before the read below, which it would otherwise outdate as well. It covers both
    // ways of searching, so a typed search also ends one for the device's position.
    dispatch(outdateLookups());
    const found = await dispatch(read({ type, send: ({ config }) => findPosition(config) }));
    if (found.state !== "done") return found;

    const position = found.answer;
    const converted = await dispatch(convertCoordinatesToPostalCode(position.lat, position.lng));
    if (converted.state !== "done") return converted;
    return { state: "done", answer: { position, postalCode: converted.answer } };
  };
}

/** The package's own records keep their codes; what the device or a missing maps service throws has none. */
function failLookup(reason: unknown): never {
  // Both tests count: a browser's GeolocationPositionError has a code too, but a numeric one, so
  // it is wrapped as originalError.
  const isOwn = isPlainObject(reason) && typeof reason.code === "string";
  return failWith(isOwn ? reason : { originalError: reason });
}

/**
 * Zero is a valid coordinate, so 0/0 passes, while NaN, undefined and numeric strings such as
 * "48.2" do not.
 */
const isPosition = ({ lat, lng }: Position) => Number.isFinite(lat) && Number.isFinite(lng);
