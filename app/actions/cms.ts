import { actiontypes } from "@app/actiontypes";
import { cms } from "@app/api/cms";
import type { AppThunk } from "@app/reducer/reducers";

/** Loads a content page into the page cache; resolves also when that fails. */
export function getCmsPage(code: string): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    dispatch({ type: actiontypes.REQUEST_CMSPAGE });
    try {
      const data = await cms(getState().config).getCmsPage(code);
      dispatch({ type: actiontypes.REQUEST_CMSPAGE_SUCCESS, data });
    } catch (error) {
      dispatch({ type: actiontypes.REQUEST_CMSPAGE_FAILURE, data: error });
    }
  };
}
