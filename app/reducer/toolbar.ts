/*
 * Holds the toolbar's settings, which SET_TOOLBAR replaces as a whole.
 */
import { actiontypes } from "@app/actiontypes";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

export interface ToolbarConfig {
  type?: "default" | "checkout" | "checkoutIntermediate" | "error" | "search";
}

declare module "@core/store/action" {
  interface ActionData {
    SET_TOOLBAR: ToolbarConfig | undefined;
  }
}

/**
 * The data may be undefined, and combineReducers throws when a slice returns that, so it becomes
 * an empty object.
 */
const toolbarConfig: Reducer<ToolbarConfig> = (state = {}, action) =>
  action.type === actiontypes.SET_TOOLBAR ? (action.data ?? {}) : state;

export const toolbarReducer = combineReducers({ toolbarConfig });
