import { actiontypes } from "@app/actiontypes";
import { navigation } from "@app/api/navigation";
import type { AppThunk } from "@app/reducer/reducers";
import { dispatchRequest } from "@core/store/dispatchRequest";

/** Loads the category tree; resolves also when that fails. */
export function getNavigation(): AppThunk<Promise<unknown>> {
  return (dispatch, getState) =>
    dispatchRequest(dispatch, actiontypes.GET_NAVIGATION, async () => {
      const { categories } = await navigation(getState().config).getNavigation();
      return categories;
    });
}
