/*
 * Takes the side menu from the root entry that the request brings: its children become the list,
 * and the root itself is not kept. An answer without children leaves the present list standing.
 */
import { actiontypes } from "@app/actiontypes";
import type { MenuEntry } from "@core/cms/MenuEntry";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_MENU_ENTRIES_SUCCESS: MenuEntry;
  }
}

/** The groups of the side menu. */
const menuEntries: Reducer<MenuEntry[]> = (state = [], action) =>
  action.type === actiontypes.REQUEST_MENU_ENTRIES_SUCCESS ? (action.data.children ?? state) : state;

export const menuReducer = combineReducers({ menuEntries });
