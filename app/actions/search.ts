/*
 * Makes the two plain actions that open and close the search.
 */
import { actiontypes } from "@app/actiontypes";

export const openSearch = () => ({ type: actiontypes.OPEN_SEARCH });

export const closeSearch = () => ({ type: actiontypes.CLOSE_SEARCH });
