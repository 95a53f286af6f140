import { actionTypes } from "@shared/actionTypes";
import type { ConfirmationModalRequest, SharedModalRequest } from "@shared/reducers/modal";
import type { SharedThunk } from "@shared/reducers/reducers";
import { clearErrors } from "./errors";

export function openModal({
  title = null,
  content = null,
  callback = () => {},
  classNames = "",
  showErrors = true,
}: SharedModalRequest): SharedThunk {
  return (dispatch) => {
    dispatch({
      type: actionTypes.SHARED_OPEN_MODAL,
      data: { title, content, callback, classNames, showErrors },
    });
  };
}

export function closeModal(): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_CLOSE_MODAL });
  };
}

/** For a dialog that has closed: its request and the errors that it listed are done. */
export function clearModal(): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_CLEAR_MODAL });
    dispatch(clearErrors());
  };
}

export function openConfirmationModal({
  title = null,
  content = null,
  approvalCallback = () => {},
  cancelCallback = () => {},
  classNames = "",
  approvalButtonMessageCode = "",
  cancelButtonMessageCode = "",
}: ConfirmationModalRequest): SharedThunk {
  return (dispatch) => {
    dispatch({
      type: actionTypes.SHARED_OPEN_CONFIRMATION_MODAL,
      data: {
        open: true,
        title,
        content,
        approvalCallback,
        cancelCallback,
        classNames,
        approvalButtonMessageCode,
        cancelButtonMessageCode,
      },
    });
  };
}

export function closeConfirmationModal(): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_CLOSE_CONFIRMATION_MODAL, data: { open: false } });
  };
}
