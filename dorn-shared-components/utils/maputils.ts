/*
 * Builds the package's place lookups by giving the core's factory the errors to report: fixed
 * codes where a service is missing, and codes made from a status where a lookup finds nothing.
 */
import { placeLookups } from "@core/maps/placeLookups";
import { camelCase } from "es-toolkit";
import { createError, type ErrorFields } from "./errorUtils";

/** The package brings no maps service: its host has loaded it. */
export const { getLocation, getLocationfromPostalCode, getPostalCode } = placeLookups({
  noPositionService: () => ({ code: "shared.error.geolocation.notInNavigator" }),
  noGeocoder: () => ({ code: "shared.error.geocoder.notFound" }),
  noPosition: handleGeocoderError,
  noPostalCode: handleGeocoderError,
});

/** The statuses that the customer can do something about. */
const toldStatuses: Record<string, ErrorFields> = {
  OVER_QUERY_LIMIT: { display: true, messageKey: "shared.error.geolocation.message.tryLater" },
  INVALID_REQUEST: {
    display: true,
    titleKey: "shared.error.geolocation.title.invalidInput",
    messageKey: "shared.error.geolocation.message.invalidInput",
  },
  ZERO_RESULTS: { display: true, messageKey: "shared.error.geolocation.message.zeroResults" },
};

/**
 * "ZERO_RESULTS" gives a code ending in "zeroResults"; a status outside the table gets no display,
 * which createReducerError turns into false. The table is set after the lookups are built, so this
 * must not run while the module loads.
 */
function handleGeocoderError(status: string) {
  return createError({
    code: `shared.error.geocoder.status.${camelCase(status)}`,
    reason: status,
    ...toldStatuses[status],
  });
}
