import { whenEnded } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import type { AppThunk } from "@app/reducer/reducers";

const saves = [
  actiontypes.ADD_ADDRESS,
  actiontypes.UPDATE_ADDRESS,
  actiontypes.UPDATE_DEFAULT_ADDRESS,
  actiontypes.UPDATE_PERSONAL_DATA,
  actiontypes.CHANGE_TARIFO_DATA,
];

/** Milliseconds after which a save that hangs keeps nobody from their data. */
const PATIENCE = 10_000;

/**
 * To be awaited before a customer's data are loaded. Who comes back while they are being saved would find the old
 * ones, and the form would send these back. Tells whether there was a save to wait for.
 */
export const savesEnded: AppThunk<Promise<boolean>> = (dispatch) => {
  const patience = new Promise<boolean>((resolve) => setTimeout(resolve, PATIENCE, true));
  return Promise.race([dispatch(whenEnded(saves)), patience]);
};
