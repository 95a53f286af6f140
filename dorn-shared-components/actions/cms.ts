import type { CmsComponentsAnswer, CmsPageData } from "@core/cms/types";
import { actionTypes } from "@shared/actionTypes";
import { cms } from "@shared/api/cms";
import { content } from "@shared/api/content";
import type { SharedThunk } from "@shared/reducers/reducers";
import { clearErrors } from "./errors";
import { outdate, read, type SharedRequest } from "./requests";

/** Loads components by their codes. */
export function getCmsComponents(codes: string[]): SharedRequest<CmsComponentsAnswer> {
  return read({
    type: actionTypes.SHARED_GET_CMS_COMPONENTS,
    send: ({ config }) => cms(config).getCmsComponents(codes),
  });
}

/** Loads a content page. */
export function fetchCmsPage(code: string): SharedRequest<CmsPageData> {
  return read({
    type: actionTypes.SHARED_REQUEST_CMS_PAGE,
    send: ({ config }) => content(config).getCmsPage(code),
  });
}

/** Empties the list of components and all errors of the shared package; a late answer is not heard. */
export function clearCmsReducer(): SharedThunk {
  return (dispatch) => {
    dispatch(outdate(actionTypes.SHARED_GET_CMS_COMPONENTS));
    dispatch({ type: actionTypes.SHARED_CLEAR_CMS_REDUCER });
    dispatch(clearErrors());
  };
}
