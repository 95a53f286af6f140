/*
 * Tracks the check for an update: its result, its failure message and whether it is running. The
 * three slices follow the same UPDATE_CHECK actions independently.
 */
import { actiontypes } from "@app/actiontypes";
import { loadingFactory } from "@app/utils/reducerFactories";
import type { Reducer } from "@core/store/action";
import type { PublishedVersion } from "@core/update/types";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    UPDATE_CHECK_SUCCESS: PublishedVersion | null;
  }
}

/** The published version when it is newer than the running one. */
const newVersion: Reducer<PublishedVersion | null> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.UPDATE_CHECK_SUCCESS:
      return action.data;
    case actiontypes.UPDATE_CHECK_FAILURE:
      return {};
    // The start of a check has no case here, so the earlier result stays until the new one is in.
    default:
      return state;
  }
};

/** The message of a check that has failed. */
const error: Reducer<string | null> = (state = null, action) => {
  switch (action.type) {
    // Starting again removes the old message at once, not only when the check succeeds.
    case actiontypes.UPDATE_CHECK:
    case actiontypes.UPDATE_CHECK_SUCCESS:
      return null;
    case actiontypes.UPDATE_CHECK_FAILURE:
      // A failure without a message still gives a string, so null remains the sign that nothing
      // has failed.
      return action.data.message ?? "";
    default:
      return state;
  }
};

export const updateReducer = combineReducers({
  newVersion,
  error,
  loading: loadingFactory(actiontypes.UPDATE_CHECK),
});
