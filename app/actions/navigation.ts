import { actiontypes } from "@app/actiontypes";
import { navigation } from "@app/api/navigation";
import type { AppThunk } from "@app/reducer/reducers";

/** Loads the category tree; resolves also when that fails. */
export function getNavigation(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch({ type: actiontypes.GET_NAVIGATION });
    try {
      const { categories } = await navigation(getState().config).getNavigation();
      dispatch({ type: actiontypes.GET_NAVIGATION_SUCCESS, data: categories });
    } catch (error) {
      dispatch({ type: actiontypes.GET_NAVIGATION_FAILURE, data: error });
    }
  };
}
