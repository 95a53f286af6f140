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

/** The dialog makes way when a customer opens one of the products that it proposes. */
export function closeAddToCartModal(): AppThunk {
  return (dispatch, getState) => {
    const { open, notificationType } = getState().modal;
    if (open && notificationType === "addtocart") dispatch(closeModal());
  };
}
