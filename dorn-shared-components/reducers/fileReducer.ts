/*
 * Keeps the attached files in the order they were added.
 */
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    SHARED_ADD_FILE: File;
    /** The position in the list. */
    SHARED_REMOVE_FILE: number;
  }
}

/** What the customer has attached to a message. */
const files: Reducer<File[]> = (state = [], action) => {
  switch (action.type) {
    case actionTypes.SHARED_ADD_FILE:
      return [...state, action.data];
    case actionTypes.SHARED_REMOVE_FILE:
      // Removal goes by position, so the same file attached twice loses one entry only. Removing 1
      // from [a, b, c] gives [a, c], and c moves to position 1.
      return state.filter((_, position) => position !== action.data);
    case actionTypes.SHARED_CLEAR_FILES:
      return [];
    default:
      return state;
  }
};

export const fileReducer = combineReducers({ files });
