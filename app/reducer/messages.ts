/*
 * Holds just the loading flag of SET_MESSAGE; the message itself is not kept in this slice.
 */
import { actiontypes } from "@app/actiontypes";
import { loadingFactory } from "@app/utils/reducerFactories";
import { combineReducers } from "redux";

export const messagesReducer = combineReducers({
  setMessageLoading: loadingFactory(actiontypes.SET_MESSAGE),
});
