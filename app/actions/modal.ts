import { actiontypes } from "@app/actiontypes";
import type { ModalRequest } from "@app/reducer/modal";
import type { AppThunk } from "@app/reducer/reducers";
import { whenLeft } from "@core/history/currentVisit";

/** Shows a dialog in place of the one that may be open. */
export function openModal({
  title = "",
  content = {},
  notificationType = null,
  callback = () => {},
  closable = true,
  maskClosable = true,
  dataTracking = null,
  classNames = null,
}: ModalRequest) {
  return {
    type: actiontypes.OPEN_MODAL,
    data: { title, content, notificationType, callback, closable, maskClosable, dataTracking, classNames },
  };
}

export function closeModal() {
  return { type: actiontypes.CLOSE_MODAL };
}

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

/** Shows what nobody has asked for: after the dialog that is open, and not in its place. */
export function openModalInTurn(request: ModalRequest): AppThunk {
  return (dispatch, getState) => {
    if (getState().modal.open) afterOpenDialog(() => dispatch(openModalInTurn(request)));
    else dispatch(openModal(request));
  };
}

/**
 * For what must not take the place of a dialog that is being read: calls back when it has been closed. By then the
 * next one may be open.
 */
export function afterOpenDialog(next: () => void): void {
  const store = globalThis.reduxStore;
  const stopWaiting = store?.subscribe(() => {
    if (store.getState().modal.open) return;
    stopWaiting?.();
    // Whoever has closed the dialog may open the next one at once.
    queueMicrotask(next);
  });
}

/** The dialog makes way when a customer opens one of the products that it proposes. */
export function closeAddToCartModal(): AppThunk {
  return (dispatch, getState) => {
    const { open, notificationType } = getState().modal;
    if (open && notificationType === "addtocart") dispatch(closeModal());
  };
}
