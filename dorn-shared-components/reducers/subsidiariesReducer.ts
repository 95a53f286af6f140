/*
 * Keeps the list of subsidiaries beside the error and loading state of the request that fetches
 * it; all three follow the same action family.
 */
import type { Reducer } from "@core/store/action";
import type { Subsidiary } from "@core/stores/Subsidiary";
import { actionTypes } from "@shared/actionTypes";
import { errorFactory, loadingFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_SUBSIDIARIES_SUCCESS: Subsidiary[];
  }
}

const subsidiaries: Reducer<Subsidiary[]> = (state = [], action) => {
  if (action.type === actionTypes.SHARED_GET_SUBSIDIARIES_SUCCESS) return action.data;
  // A failure empties the list, so entries of an earlier answer don't outlive it. Other actions
  // return the same array.
  return action.type === actionTypes.SHARED_GET_SUBSIDIARIES_FAILURE ? [] : state;
};

export const subsidiariesReducer = combineReducers({
  subsidiaries,
  error: errorFactory(actionTypes.SHARED_GET_SUBSIDIARIES),
  loading: loadingFactory(actionTypes.SHARED_GET_SUBSIDIARIES),
});
