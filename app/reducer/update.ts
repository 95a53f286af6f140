import { actiontypes } from "@app/actiontypes";
import { loadingFactory } from "@app/utils/reducerFactories";
import { payloadOf, type Reducer } from "@core/store/action";
import type { PublishedVersion } from "@core/update/types";
import { combineReducers } from "redux";

/** The published version when it is newer than the running one. */
const newVersion: Reducer<PublishedVersion | null> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.UPDATE_CHECK_SUCCESS:
      return payloadOf<PublishedVersion | null>(action);
    case actiontypes.UPDATE_CHECK_FAILURE:
      return {};
    default:
      return state;
  }
};

/** The message of a check that has failed. */
const error: Reducer<string | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.UPDATE_CHECK:
    case actiontypes.UPDATE_CHECK_SUCCESS:
      return null;
    case actiontypes.UPDATE_CHECK_FAILURE:
      return payloadOf<string>(action);
    default:
      return state;
  }
};

export const updateReducer = combineReducers({
  newVersion,
  error,
  loading: loadingFactory(actiontypes.UPDATE_CHECK),
});
