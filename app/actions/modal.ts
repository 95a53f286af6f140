import { actiontypes } from "@app/actiontypes";
import type { ModalRequest } from "@app/reducer/modal";
import type { AppThunk } from "@app/reducer/reducers";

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
