import { actiontypes } from "@app/actiontypes";
import type { EnhancedHistory } from "@core/history/types";
import type { Reducer } from "@core/store/action";
import type { ReactNode } from "react";

export type ModalCallback = (notificationId?: string, history?: EnhancedHistory) => void;

/** What the app's one dialog shows. Nothing here can be stored: it holds elements and functions. */
export interface ModalRequest {
  /** A text may hold markup. */
  title?: ReactNode;
  /** An element, a push message, or the products that the notification is about. */
  content?: ReactNode | object;
  /** Selects the product or removal form of the dialog. */
  notificationType?: string | null;
  /** The dialog's own action, such as the removal; that of a push message is told which one and goes on from there. */
  callback?: ModalCallback | null;
  closable?: boolean | null;
  maskClosable?: boolean | null;
  dataTracking?: { scope: string; code: string } | null;
  classNames?: string | null;
}

export type ModalState = Required<ModalRequest> & { open: boolean };

declare module "@core/store/action" {
  interface ActionData {
    OPEN_MODAL: Required<ModalRequest>;
  }
}

const closed: ModalState = {
  open: false,
  content: null,
  title: null,
  notificationType: null,
  callback: null,
  closable: null,
  maskClosable: null,
  dataTracking: null,
  classNames: null,
};

const initialState: ModalState = { ...closed, closable: true, maskClosable: true };

export const modalReducer: Reducer<ModalState> = (state = initialState, action) => {
  switch (action.type) {
    case actiontypes.OPEN_MODAL: {
      const request = action.data;
      // A request without a type keeps that of the dialog it replaces.
      const notificationType = request.notificationType || state.notificationType;
      return { ...request, notificationType, open: true };
    }
    case actiontypes.CLOSE_MODAL:
      return closed;
    default:
      return state;
  }
};
