import type { ModalRequest } from "@app/reducer/modal";
import type { AppThunk } from "@app/reducer/reducers";
import { whenLeft } from "@core/history/whenLeft";
import { closeModal, openModal } from "./modal";

/**
 * For what the customer has asked for on a page, and for what became of a product there: it goes with the page, also
 * when one of its own links leads on. What tells of a failure stays until it is closed.
 */
export function openModalOnPage(request: ModalRequest): AppThunk {
  return (dispatch, getState) => {
    dispatch(openModal(request));
    const { modal } = getState();
    whenLeft(() => getState().modal === modal && dispatch(closeModal()));
  };
}
