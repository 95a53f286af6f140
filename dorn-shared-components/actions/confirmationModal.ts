/*
 * Puts a yes-or-no question into the shared store and takes it out again, either on an explicit
 * close or when the page that asked it is left.
 */
import { whenLeft } from "@core/history/whenLeft";
import { actionTypes } from "@shared/actionTypes";
import type { ConfirmationModalRequest } from "@shared/reducers/modal";
import type { SharedThunk } from "@shared/reducers/reducers";

/** The question goes with the page on which it was asked. */
export function openConfirmationModal({
  title = null,
  content = null,
  approvalCallback = () => {},
  cancelCallback = () => {},
  classNames = "",
  approvalButtonMessageCode = "",
  cancelButtonMessageCode = "",
}: ConfirmationModalRequest): SharedThunk {
  return (dispatch, getState) => {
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
    // Taken right after the dispatch, this state object identifies the question. When the page is
    // left, the close goes out only while the very same object is in the store, so a question
    // opened later outlives the cleanup of this one.
    const { sharedConfirmationModal: question } = getState();
    whenLeft(() => getState().sharedConfirmationModal === question && dispatch(closeConfirmationModal()));
  };
}

export function closeConfirmationModal(): SharedThunk {
  return (dispatch) => {
    dispatch({ type: actionTypes.SHARED_CLOSE_CONFIRMATION_MODAL, data: { open: false } });
  };
}
