/*
 * Keeps the chosen postal code and the suggestions for one. Both changes to the store run in the
 * same order: requests still under way are outdated first, then the new state is dispatched. The
 * code itself is also stored outside the store, by one way on mobile and by cookie elsewhere.
 */
import { environment } from "@core/environment";
import { setCookie } from "@core/storage/cookies";
import { POSTAL_CODE_KEY, rememberPostalCode } from "@core/stores/rememberedPostalCode";
import { actionTypes } from "@shared/actionTypes";
import { postalCode as postalCodeApi } from "@shared/api/postalCode";
import type { SharedThunk } from "@shared/reducers/reducers";
import { failWith } from "@shared/utils/failWith";
import { outdateLookups } from "./geolocation";
import { outdate, read, type SharedRequest } from "./requests";

/** Keeps the customer's postal code, also for the next start. A lookup that still runs has come too late. */
export function setPostalCode(postalCode: string): SharedThunk {
  return (dispatch) => {
    if (environment().isMobile) rememberPostalCode(postalCode);
    else setCookie(POSTAL_CODE_KEY, postalCode);
    dispatch(outdateLookups());
    dispatch({ type: actionTypes.SHARED_SET_POSTALCODE, data: postalCode });
  };
}

export function getPostalCodeSuggestions(text: string): SharedRequest {
  return read({
    type: actionTypes.SHARED_GET_POSTALCODE_SUGGESTIONS,
    async send({ config }) {
      const answer = await postalCodeApi(config).getPostalCodeSuggestions(text);
      // An empty array passes as a valid answer without suggestions; anything that is not an array
      // goes to failWith together with the answer received.
      if (Array.isArray(answer?.postalcodes)) return answer.postalcodes;
      return failWith({ code: "shared.error.postalCode.unexpectedResponse", unexpectedData: answer });
    },
  });
}

export function clearPostalCodeSuggestions(): SharedThunk {
  return (dispatch) => {
    // Without this, an answer arriving after the clear could fill the list again.
    dispatch(outdate(actionTypes.SHARED_GET_POSTALCODE_SUGGESTIONS));
    dispatch({ type: actionTypes.SHARED_CLEAR_POSTALCODE_SUGGESTIONS });
  };
}
