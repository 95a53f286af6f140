import { actiontypes } from "@app/actiontypes";
import { payloadOf, type Reducer } from "@core/store/action";
import type { ReactNode } from "react";
import { combineReducers } from "redux";

export interface StickyFooterConfig {
  hidden?: boolean;
  /** Shown below the content of every screen. */
  content?: ReactNode;
}

const stickyfooterConfig: Reducer<StickyFooterConfig> = (state = {}, action) =>
  action.type === actiontypes.SET_STICKYFOOTER ? payloadOf<StickyFooterConfig>(action) : state;

export const stickyfooterReducer = combineReducers({ stickyfooterConfig });
