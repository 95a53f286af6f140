/*
 * Holds the settings of the sticky footer: SET_STICKYFOOTER puts its data in the store, and other
 * actions leave the state as it is.
 */
import { actiontypes } from "@app/actiontypes";
import type { Reducer } from "@core/store/action";
import type { ReactNode } from "react";
import { combineReducers } from "redux";

export interface StickyFooterConfig {
  hidden?: boolean;
  /** Shown below the content of every screen. */
  content?: ReactNode;
}

declare module "@core/store/action" {
  interface ActionData {
    SET_STICKYFOOTER: StickyFooterConfig;
  }
}

/**
 * The new settings replace the old ones whole, so setting only hidden drops the content.
 */
const stickyfooterConfig: Reducer<StickyFooterConfig> = (state = {}, action) =>
  action.type === actiontypes.SET_STICKYFOOTER ? action.data : state;

export const stickyfooterReducer = combineReducers({ stickyfooterConfig });
