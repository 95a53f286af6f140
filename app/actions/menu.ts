import { actiontypes } from "@app/actiontypes";
import { navigation } from "@app/api/navigation";
import type { AppThunk } from "@app/reducer/reducers";
import { dispatchRequest } from "@core/store/dispatchRequest";

/** Loads the entries of the side menu; resolves also when that fails. */
export function getMenuEntries(id: string): AppThunk<Promise<unknown>> {
  return (dispatch, getState) =>
    dispatchRequest(dispatch, actiontypes.REQUEST_MENU_ENTRIES, () =>
      navigation(getState().config).getMenuEntries(id),
    );
}
