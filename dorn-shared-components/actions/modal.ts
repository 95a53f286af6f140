import { whenLeft } from "@core/history/whenLeft";
import { actionTypes } from "@shared/actionTypes";
import type { SharedModalRequest } from "@shared/reducers/modal";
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

/** For what the customer has asked for on a page: it goes with the page. */
export function openModalOnPage(request: SharedModalRequest): SharedThunk {
  return (dispatch, getState) => {
    dispatch(openModal(request));
    const { sharedModal } = getState();
    whenLeft(() => getState().sharedModal === sharedModal && dispatch(closeModal()));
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
