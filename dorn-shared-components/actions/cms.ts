import { newestRequest } from "@core/requests/newestRequest";
import type { Action } from "@core/store/action";
import { dispatchRequest } from "@core/store/dispatchRequest";
import { actionTypes } from "@shared/actionTypes";
import { cms } from "@shared/api/cms";
import { content } from "@shared/api/content";
import type { SharedThunk } from "@shared/reducers/reducers";
import { clearErrors } from "./errors";

const componentRequests = newestRequest();
const pageRequests = newestRequest();

/** Loads components by their codes; resolves also when that fails. */
export function getCmsComponents(codes: string[]): SharedThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const api = cms(getState().config);
    await dispatch(
      load(componentRequests, actionTypes.SHARED_GET_CMS_COMPONENTS, () => api.getCmsComponents(codes)),
    );
  };
}

/** Loads a content page; resolves with the action that told the store how it went. */
export function fetchCmsPage(code: string): SharedThunk<Promise<Action | undefined>> {
  return (dispatch, getState) => {
    const api = content(getState().config);
    return dispatch(load(pageRequests, actionTypes.SHARED_REQUEST_CMS_PAGE, () => api.getCmsPage(code)));
  };
}

/** Empties the list of components and all errors of the shared package. */
export function clearCmsReducer(): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_CLEAR_CMS_REDUCER });
    dispatch(clearErrors());
  };
}

/** The store hears only of the newest request of its kind: a late answer belongs to what was shown before. */
function load(
  requests: ReturnType<typeof newestRequest>,
  type: string,
  send: () => Promise<unknown>,
): SharedThunk<Promise<Action | undefined>> {
  return async (dispatch) => {
    const isNewest = requests.start();
    let lastAction: Action | undefined;
    const tellStore = (action: Action) => {
      if (isNewest()) lastAction = dispatch(action);
    };
    await dispatchRequest(tellStore, type, () =>
      send().catch((failure) => Promise.reject(failure || "Unknown Error")),
    );
    return lastAction;
  };
}
