/*
 * Turns changes to the shared file list into store actions: a file is added as the object itself,
 * but removed by position.
 */
import { actionTypes } from "@shared/actionTypes";
import type { SharedThunk } from "@shared/reducers/reducers";

export function addFile(file: File): SharedThunk {
  return (dispatch) => void dispatch({ type: actionTypes.SHARED_ADD_FILE, data: file });
}

export function removeFile(position: number): SharedThunk {
  return (dispatch) => void dispatch({ type: actionTypes.SHARED_REMOVE_FILE, data: position });
}
