import { actiontypes } from "@app/actiontypes";
import type { PublishedVersion } from "@app/utils/isNewerThan";
import { loadingFactory } from "@app/utils/reducerFactories";
import { payloadOf, type Reducer } from "@core/store/action";
import { errorReducer, requestFamily } from "@core/store/reducerFactories";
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

export const updateReducer = combineReducers({
  newVersion,
  error: errorReducer<string>(requestFamily(actiontypes, "UPDATE_CHECK", true), payloadOf),
  loading: loadingFactory(actiontypes.UPDATE_CHECK),
});
