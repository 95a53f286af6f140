/*
 * Makes the plain actions for the state of the search: whether it is open, its terms, and whether
 * it was submitted. They send nothing themselves; submitSearch dispatches two of them before its
 * request.
 */
import { actiontypes } from "@app/actiontypes";

export const openSearch = () => ({ type: actiontypes.OPEN_SEARCH });

export const closeSearch = () => ({ type: actiontypes.CLOSE_SEARCH });

export const resetSearch = () => ({ type: actiontypes.RESET_SEARCH });

export const setSearchTerm = (data: string) => ({ type: actiontypes.SET_SEARCHTERM, data });

export const setTapaheadTerm = (data: string) => ({ type: actiontypes.SET_TAPAHEAD_TERM, data });

export const clearTapaheadTerm = () => ({ type: actiontypes.CLEAR_TAPAHEAD_TERM });

export const setSearchEnterTriggered = (data: boolean) => ({
  type: actiontypes.SET_SEARCH_ENTER_TRIGGERED,
  data,
});
