import { actiontypes } from "@app/actiontypes";
import { payloadOf, type Reducer } from "@core/store/action";
import { combineReducers } from "redux";

export interface ToolbarConfig {
  type?: "default" | "checkout" | "checkoutIntermediate" | "error" | "search";
  /** The checkout's step buttons. */
  buttons?: { right?: ToolbarButton };
}

export interface ToolbarButton {
  text: string;
  isMessageCode?: boolean;
  className?: string;
  callback?: () => void;
}

const toolbarConfig: Reducer<ToolbarConfig> = (state = {}, action) =>
  action.type === actiontypes.SET_TOOLBAR ? (payloadOf<ToolbarConfig | undefined>(action) ?? {}) : state;

export const toolbarReducer = combineReducers({ toolbarConfig });
