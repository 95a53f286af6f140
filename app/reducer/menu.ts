import { actiontypes } from "@app/actiontypes";
import type { MenuEntry } from "@core/cms/MenuEntry";
import { payloadOf, type Reducer } from "@core/store/action";
import { combineReducers } from "redux";

/** The groups of the side menu. */
const menuEntries: Reducer<MenuEntry[]> = (state = [], action) =>
  action.type === actiontypes.REQUEST_MENU_ENTRIES_SUCCESS
    ? (payloadOf<MenuEntry | undefined>(action)?.children ?? state)
    : state;

export const menuReducer = combineReducers({ menuEntries });
