import type { ModalRequest } from "@app/reducer/modal";
import type { AppThunk } from "@app/reducer/reducers";
import { afterOpenDialog } from "@core/store/afterOpenDialog";
import { openModal } from "./modal";

/** Shows what nobody has asked for: after the dialog that is open, and not in its place. */
export function openModalInTurn(request: ModalRequest): AppThunk {
  return (dispatch, getState) => {
    if (getState().modal.open) afterOpenDialog("modal", () => dispatch(openModalInTurn(request)));
    else dispatch(openModal(request));
  };
}
