import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { CategoryNode } from "@core/category/types";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    GET_NAVIGATION_SUCCESS: CategoryNode[] | undefined;
  }
}

/** The categories as the back end sent them, each with its subcategories; an empty record while there are none. */
type CategoryTree = CategoryNode[] | Record<string, never>;

const categoriesMapping: Reducer<CategoryTree> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.GET_NAVIGATION_SUCCESS:
      return action.data ?? {};
    case actiontypes.GET_NAVIGATION_FAILURE:
      return {};
    default:
      return state;
  }
};

export const navigationReducer = combineReducers({
  loading: loadingFactory("GET_NAVIGATION"),
  error: errorFactory("GET_NAVIGATION"),
  categoriesMapping,
});
