import { dispatchRequest } from "@core/store/dispatchRequest";
import { actionTypes } from "@shared/actionTypes";
import { content } from "@shared/api/content";
import type { SharedThunk } from "@shared/reducers/reducers";

/** Asks for the country infobox; resolves also when that fails. */
export function getInfobox(geoTestIp?: string | null): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const api = content(getState().config);
    await dispatchRequest(dispatch, actionTypes.SHARED_GET_INFOBOX_CONTENT, () => api.getInfobox(geoTestIp));
  };
}
