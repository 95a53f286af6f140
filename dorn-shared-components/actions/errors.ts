import { actionTypes } from "@shared/actionTypes";
import type { ErrorData, ListedError } from "@shared/reducers/errors";
import type { SharedThunk } from "@shared/reducers/reducers";

/** Lists errors in the shared dialog, in place of those that it lists now. */
export function showErrors(data: ErrorData): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_SHOW_ERRORS, data });
  };
}

/** Empties the list and every error field of the shared package's slices. */
export function clearErrors(): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_CLEAR_ERRORS });
  };
}

/** Lists only the errors that are meant for the customer. */
export function showFilteredErrors(
  input?: ListedError[] | (ErrorData & { type?: string }) | null,
): SharedThunk {
  return (dispatch) => {
    if (!input) return;
    const [received, others] = Array.isArray(input) ? [input, {}] : [input.errors ?? [], input];
    const errors = received.filter(({ display }) => display);
    if (errors.length > 0) dispatch(showErrors({ ...others, errors }));
  };
}
