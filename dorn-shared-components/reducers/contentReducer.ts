/*
 * Keeps the content slots of the infobox along with the error and loading flag of their request;
 * the three slices are derived from the same action name.
 */
import type { CmsPageData } from "@core/cms/types";
import { errorFactory, loadingFactory, successFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_INFOBOX_CONTENT_SUCCESS: Pick<CmsPageData, "contentSlots">;
  }
}

const INFOBOX = "SHARED_GET_INFOBOX_CONTENT";

export const contentReducer = combineReducers({
  infobox: successFactory(INFOBOX, { data: true }),
  infoboxError: errorFactory(INFOBOX),
  infoboxLoading: loadingFactory(INFOBOX),
});
