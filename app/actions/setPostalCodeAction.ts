import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";
import { type PostalCode, rememberPostalCode } from "@core/stores/rememberedPostalCode";

/** Keeps the customer's postal code, also for the next start. */
export function setPostalCodeAction(postalCode: PostalCode | null): AppThunk {
  return (dispatch) => {
    rememberPostalCode(postalCode);
    dispatch({ type: actiontypes.SET_POSTALCODE, data: postalCode });
  };
}
