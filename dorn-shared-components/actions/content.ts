import { actionTypes } from "@shared/actionTypes";
import { content } from "@shared/api/content";
import type { SharedThunk } from "@shared/reducers/reducers";

/** Asks for the country infobox; resolves also when that fails. */
export function getInfobox(geoTestIp?: string | null): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const api = content(getState().config);
    dispatch({ type: actionTypes.SHARED_GET_INFOBOX_CONTENT });
    try {
      const data = await api.getInfobox(geoTestIp);
      dispatch({ type: actionTypes.SHARED_GET_INFOBOX_CONTENT_SUCCESS, data });
    } catch (failure) {
      dispatch({ type: actionTypes.SHARED_GET_INFOBOX_CONTENT_FAILURE, data: failure });
    }
  };
}
