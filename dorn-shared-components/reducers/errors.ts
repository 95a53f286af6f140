import type { Reducer } from "@core/store/action";
import type { ServerError } from "@core/transport/types";
import { actionTypes } from "@shared/actionTypes";
import { combineReducers } from "redux";

/** An error as it is handed in; one that names a form field is shown there and not listed. */
export interface ListedError extends ServerError {
  title?: string;
  titleKey?: string;
  messageKey?: string;
  /** Whether the error is meant for the customer. */
  display?: boolean;
}

/** An error of the shared package's list, which its dialog shows. */
export interface ErrorListEntry {
  titleKey: string;
  message: string;
  title?: string;
  code?: string;
  messageKey?: string;
  /** Only of a failed request without an error list. */
  status?: number;
}

/** Errors to list, or the failure of a request that brought none. */
export interface ErrorData {
  errors?: ListedError[] | null;
  status?: number;
  message?: string;
}

declare module "@core/store/action" {
  interface ActionData {
    SHARED_SHOW_ERRORS: ErrorData | null | undefined;
  }
}

const DEFAULT_TITLE = "shared.error";

const errors: Reducer<ErrorListEntry[]> = (state = [], action) => {
  switch (action.type) {
    case actionTypes.SHARED_SHOW_ERRORS:
      return entriesOf(action.data ?? {});
    case actionTypes.SHARED_CLEAR_ERRORS:
      return state.length > 0 ? [] : state;
    default:
      return state;
  }
};

export const errorReducer = combineReducers({ errors });

function entriesOf({ errors, status, message = "" }: ErrorData): ErrorListEntry[] {
  if (Array.isArray(errors)) return errors.filter(({ field }) => typeof field !== "string").map(entryOf);
  return typeof status === "number" ? [{ titleKey: DEFAULT_TITLE, status, message }] : [];
}

function entryOf({ title = "", titleKey, code = "", message = "", messageKey = "" }: ListedError) {
  return { title, titleKey: titleKey || DEFAULT_TITLE, code, message, messageKey };
}
