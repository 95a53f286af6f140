import { actiontypes } from "@app/actiontypes";
import { navigation } from "@app/api/navigation";
import type { AppThunk } from "@app/reducer/reducers";

/** Loads the entries of the side menu; resolves also when that fails. */
export function getMenuEntries(id: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch({ type: actiontypes.REQUEST_MENU_ENTRIES });
    try {
      const data = await navigation(getState().config).getMenuEntries(id);
      dispatch({ type: actiontypes.REQUEST_MENU_ENTRIES_SUCCESS, data });
    } catch (error) {
      dispatch({ type: actiontypes.REQUEST_MENU_ENTRIES_FAILURE, data: error });
    }
  };
}
