import { actiontypes } from "@app/actiontypes";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

const isSearchOpen: Reducer<boolean> = (state = false, action) => {
  if (action.type === actiontypes.OPEN_SEARCH) return true;
  return action.type === actiontypes.CLOSE_SEARCH ? false : state;
};

export const searchReducer = combineReducers({ isSearchOpen });
