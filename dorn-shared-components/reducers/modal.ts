/*
 * Describes two dialogs, a general one and one that asks for confirmation, each as a plain state
 * object with its texts, callbacks and open flag. Opening replaces the whole state and closing
 * resets it, so nothing of an earlier dialog carries over into the next. The callbacks are only
 * stored here; the reducers do not run them.
 */
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import type { ReactNode } from "react";

export interface SharedModalRequest {
  title?: ReactNode;
  content?: ReactNode;
  /** Runs after the dialog has closed. */
  callback?: (() => void) | null;
  classNames?: string | null;
  /** Whether the dialog lists the errors of `sharedErrors` under its content. */
  showErrors?: boolean;
}

export type SharedModalState = SharedModalRequest & { open?: boolean };

declare module "@core/store/action" {
  interface ActionData {
    SHARED_OPEN_MODAL: SharedModalRequest;
    SHARED_OPEN_CONFIRMATION_MODAL: ConfirmationModalState;
    SHARED_CLOSE_CONFIRMATION_MODAL: { open: false };
  }
}

export const modalConfig: Reducer<SharedModalState> = (state = {}, action) => {
  switch (action.type) {
    case actionTypes.SHARED_OPEN_MODAL: {
      // Defaults apply to fields that are left out. An explicit false for showErrors therefore
      // survives, while omitting it gives true.
      const {
        title = null,
        content = null,
        callback = null,
        classNames = null,
        showErrors = true,
      } = action.data;
      return { open: true, title, content, callback, classNames, showErrors };
    }
    case actionTypes.SHARED_CLOSE_MODAL:
    case actionTypes.SHARED_CLEAR_MODAL:
      // Also drops the callback, so code that wants to run it must read it before this action is
      // reduced.
      return { open: false, title: null, content: null, callback: null, classNames: null, showErrors: true };
    default:
      return state;
  }
};

export interface ConfirmationModalRequest {
  title?: ReactNode;
  /** The question. */
  content?: ReactNode;
  approvalCallback?: (() => void) | null;
  cancelCallback?: (() => void) | null;
  classNames?: string | null;
  approvalButtonMessageCode?: string | null;
  cancelButtonMessageCode?: string | null;
}

export type ConfirmationModalState = ConfirmationModalRequest & { open?: boolean };

export const confirmationModalConfig: Reducer<ConfirmationModalState> = (state = {}, action) => {
  switch (action.type) {
    case actionTypes.SHARED_OPEN_CONFIRMATION_MODAL:
      // Taken over as it stands: unlike the general dialog, no defaults are filled in, and the
      // open flag is whatever the payload carries.
      return action.data;
    case actionTypes.SHARED_CLOSE_CONFIRMATION_MODAL:
      return {
        open: false,
        title: null,
        content: null,
        approvalCallback: null,
        cancelCallback: null,
        classNames: null,
        approvalButtonMessageCode: null,
        cancelButtonMessageCode: null,
      };
    default:
      return state;
  }
};
