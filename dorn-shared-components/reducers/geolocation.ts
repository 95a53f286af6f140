/*
 * Holds the customer's settled postal code and, separately, the state of looking up a location. A
 * position comes from an entered value or from the device; a conversion can then turn coordinates
 * into a postal code, and suggestions have a request of their own. The lookup slices share their
 * action names, so starting one kind of lookup also resets the position and the loading flags of
 * the other. The postal code inside geoLocation is the converted one, not the settled one.
 */
import { environment } from "@core/environment";
import { getCookie } from "@core/storage/cookies";
import type { ActionType, Reducer } from "@core/store/action";
import type { Position } from "@core/stores/Position";
import type { PostalCodeSuggestion } from "@core/stores/PostalCodeSuggestion";
import { POSTAL_CODE_KEY, type PostalCode, rememberedPostalCode } from "@core/stores/rememberedPostalCode";
import type { ServerError } from "@core/transport/types";
import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_SET_POSTALCODE: string;
    SHARED_GET_POSTALCODE_SUGGESTIONS_SUCCESS: PostalCodeSuggestion[];
    SHARED_GET_LOCATION_BY_VALUE_SUCCESS: Position;
    SHARED_GET_CURRENT_LOCATION_SUCCESS: Position;
    SHARED_CONVERT_COORDINATES_TO_POSTALCODE_SUCCESS: string | null;
  }
}

const BY_VALUE = actionTypes.SHARED_GET_LOCATION_BY_VALUE;
const BY_DEVICE = actionTypes.SHARED_GET_CURRENT_LOCATION;
const CONVERSION = actionTypes.SHARED_CONVERT_COORDINATES_TO_POSTALCODE;
const SUGGESTIONS = actionTypes.SHARED_GET_POSTALCODE_SUGGESTIONS;

/** The postal code that the customer has settled on. */
export const postalCode: Reducer<PostalCode | null> = (
  state = environment().isMobile ? rememberedPostalCode() : getCookie(POSTAL_CODE_KEY),
  action,
) => (action.type === actionTypes.SHARED_SET_POSTALCODE ? action.data : state);

/**
 * Both lookups write to the same slot, so the last success wins. Starting either empties it, which
 * keeps an old position from passing for the new result.
 */
const coordinates: Reducer<Position | null> = (state = null, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_LOCATION_BY_VALUE_SUCCESS:
    case actionTypes.SHARED_GET_CURRENT_LOCATION_SUCCESS:
      return action.data;
    case BY_VALUE:
    case BY_DEVICE:
      return null;
    default:
      return state;
  }
};

const postalCodeOfCoordinates: Reducer<string | null> = (state = null, action) => {
  if (action.type === actionTypes.SHARED_CONVERT_COORDINATES_TO_POSTALCODE_SUCCESS) return action.data;
  // Cleared when a conversion starts, so a failed one leaves null rather than the code of earlier
  // coordinates.
  return action.type === CONVERSION ? null : state;
};

/**
 * One error slot for both lookups and the conversion: any of their successes clears it, whichever
 * of them had failed. Starting a request does not, so an old error stays until a success or
 * SHARED_CLEAR_ERRORS.
 */
const error: Reducer<ServerError[] | null> = (state = null, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_LOCATION_BY_VALUE_FAILURE:
    case actionTypes.SHARED_GET_CURRENT_LOCATION_FAILURE:
    case actionTypes.SHARED_CONVERT_COORDINATES_TO_POSTALCODE_FAILURE:
      return action.data.errors;
    case actionTypes.SHARED_GET_LOCATION_BY_VALUE_SUCCESS:
    case actionTypes.SHARED_GET_CURRENT_LOCATION_SUCCESS:
    case actionTypes.SHARED_CONVERT_COORDINATES_TO_POSTALCODE_SUCCESS:
    case actionTypes.SHARED_CLEAR_ERRORS:
      return null;
    default:
      return state;
  }
};

const postalCodeSuggestions: Reducer<PostalCodeSuggestion[]> = (state = [], action) => {
  if (action.type === actionTypes.SHARED_GET_POSTALCODE_SUGGESTIONS_SUCCESS) return action.data;
  return action.type === actionTypes.SHARED_CLEAR_POSTALCODE_SUGGESTIONS ? [] : state;
};

/** A loading flag that also falls with the actions that give its request up. */
function untilGivenUp(loading: Reducer<boolean>, ...givenUpBy: ActionType[]): Reducer<boolean> {
  // The flag is lowered first and the action is then still passed on, so an action that both gives
  // up the old request and starts a new one can raise the flag again.
  return (state, action) => loading(givenUpBy.includes(action.type) ? false : state, action);
}

/**
 * With SHARED_SET_POSTALCODE in the list, settling on a code ends the loading display of a running
 * lookup. A new lookup also lowers the conversion flag, as the conversion belongs to the previous
 * position.
 */
const lookupLoading = (...steps: Parameters<typeof loadingFactory>) =>
  untilGivenUp(loadingFactory(...steps), BY_VALUE, BY_DEVICE, actionTypes.SHARED_SET_POSTALCODE);

export const geoLocation = combineReducers({
  coordinates,
  postalCode: postalCodeOfCoordinates,
  loading: lookupLoading(BY_VALUE, BY_DEVICE, CONVERSION),
  error,
  postalCodeSuggestions,
  getPostalCodeSuggestionsLoading: untilGivenUp(
    loadingFactory(SUGGESTIONS),
    actionTypes.SHARED_CLEAR_POSTALCODE_SUGGESTIONS,
  ),
  getPostalCodeSuggestionsError: errorFactory(SUGGESTIONS),
  getCurrentLocationLoading: lookupLoading(BY_DEVICE),
  getCurrentLocationError: errorFactory(BY_DEVICE),
  getLocationByValueLoading: lookupLoading(BY_VALUE),
  getLocationByValueError: errorFactory(BY_VALUE),
  convertCoordinatesToPostalCodeLoading: lookupLoading(CONVERSION),
  convertCoordinatesToPostalCodeError: errorFactory(CONVERSION),
});
