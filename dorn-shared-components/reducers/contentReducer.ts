import type { CmsPageData } from "@core/cms/types";
import { errorFactory, loadingFactory, successFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

const INFOBOX = "SHARED_GET_INFOBOX_CONTENT";

export const contentReducer = combineReducers({
  infobox: successFactory<Pick<CmsPageData, "contentSlots">>(INFOBOX, { data: true }),
  infoboxError: errorFactory(INFOBOX),
  infoboxLoading: loadingFactory(INFOBOX),
});
