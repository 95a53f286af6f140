/*
 * Keeps the state of the Tarifo requests: the holder's data, the login, and how each request is
 * going. Most requests report twice, once in the shared loading and error, and once in a pair of
 * their own, so that a form can follow its own request without reacting to another. The reducers
 * don't call each other; each one reads the same action and updates its own slice.
 */
import { actiontypes } from "@app/actiontypes";
import {
  errorFactory,
  hasSucceeded,
  lastAnswerFactory,
  loadingFactory,
  type StoredError,
} from "@app/utils/reducerFactories";
import type { Reducer } from "@core/store/action";
import type { HolderRecord, TarifoData } from "@core/tarifo/types";
import { combineReducers } from "redux";

/**
 * Merges into the shared ActionData, which gives action.data its type once a reducer has checked
 * the action's type.
 */
declare module "@core/store/action" {
  interface ActionData {
    REQUEST_LOGINTARIFO_SUCCESS: TarifoData;
    TARIFO_CHECK_SUCCESS: TarifoData;
    CHANGE_TARIFO_DATA_SUCCESS: TarifoData;
    TARIFO_GET_USER_SUCCESS: HolderRecord;
  }
}

const error: Reducer<StoredError | null> = (state = null, action) => {
  switch (action.type) {
    // These failures are stored as they come, with whatever type they carry.
    case actiontypes.REQUEST_LOGINTARIFO_FAILURE:
    case actiontypes.TARIFO_GET_USER_FAILURE:
    case actiontypes.TARIFO_CHECK_FAILURE:
      return action.data;
    case actiontypes.TARIFO_LOST_FAILURE:
    case actiontypes.REQUEST_REGISTERTARIFO_FAILURE:
    case actiontypes.TARIFO_ACTIVATE_FAILURE:
    case actiontypes.TARIFO_ASSIGN_FAILURE:
      // The type stands after the spread, so it wins over one in the failure; the action's own
      // data is not changed.
      return { ...action.data, type: "server" };
    // A new attempt clears the message of the last one, whichever of the listed requests had
    // failed.
    case actiontypes.REQUEST_LOGINTARIFO:
    case actiontypes.REQUEST_LOGINTARIFO_SUCCESS:
    case actiontypes.REQUEST_REGISTERTARIFO:
    case actiontypes.REQUEST_REGISTERTARIFO_SUCCESS:
    case actiontypes.TARIFO_LOST_SUCCESS:
    case actiontypes.TARIFO_CHECK:
    case actiontypes.TARIFO_CHECK_SUCCESS:
    case actiontypes.TARIFO_ACTIVATE:
    case actiontypes.TARIFO_ACTIVATE_SUCCESS:
    case actiontypes.TARIFO_ASSIGN:
    case actiontypes.TARIFO_ASSIGN_SUCCESS:
    case actiontypes.CHANGE_TARIFO_DATA_SUCCESS:
      return null;
    default:
      return state;
  }
};

const tarifoData: Reducer<Partial<TarifoData>> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_LOGINTARIFO_SUCCESS:
    case actiontypes.TARIFO_CHECK_SUCCESS:
    case actiontypes.CHANGE_TARIFO_DATA_SUCCESS:
      // Each answer replaces the whole record; nothing of the earlier one is merged in.
      return action.data;
    case actiontypes.REQUEST_LOGINTARIFO_FAILURE:
    case actiontypes.TARIFO_CHECK_FAILURE:
      // After a failure both fields are null, while before the first answer the object is empty
      // and they are undefined. A reader has to cope with both.
      return { tfNr: null, lastname: null };
    default:
      return state;
  }
};

/**
 * The const assertion keeps the type as the literal "server" instead of widening it to string.
 */
const forForms = { type: "server" } as const;

export const tarifoReducer = combineReducers({
  loggedIn: hasSucceeded(actiontypes.REQUEST_LOGINTARIFO),
  loading: loadingFactory(
    actiontypes.REQUEST_LOGINTARIFO,
    actiontypes.TARIFO_GET_USER,
    actiontypes.REQUEST_REGISTERTARIFO,
    actiontypes.TARIFO_LOST,
    actiontypes.TARIFO_CHECK,
    actiontypes.TARIFO_ACTIVATE,
    actiontypes.TARIFO_ASSIGN,
  ),
  error,
  user: lastAnswerFactory(actiontypes.TARIFO_GET_USER),
  lostData: hasSucceeded(actiontypes.TARIFO_LOST),
  tarifoData,
  registerTarifoLoading: loadingFactory(actiontypes.REQUEST_REGISTERTARIFO),
  registerTarifoError: errorFactory(actiontypes.REQUEST_REGISTERTARIFO, forForms),
  tarifoLostLoading: loadingFactory(actiontypes.TARIFO_LOST),
  tarifoLostError: errorFactory(actiontypes.TARIFO_LOST, forForms),
  tarifoChangeDataLoading: loadingFactory(actiontypes.CHANGE_TARIFO_DATA),
  tarifoChangeDataError: errorFactory(actiontypes.CHANGE_TARIFO_DATA, forForms),
  tarifoAssignLoading: loadingFactory(actiontypes.TARIFO_ASSIGN),
  tarifoAssignError: errorFactory(actiontypes.TARIFO_ASSIGN, forForms),
  tarifoCheckLoading: loadingFactory(actiontypes.TARIFO_CHECK),
  tarifoCheckError: errorFactory(actiontypes.TARIFO_CHECK, forForms),
  tarifoActivateLoading: loadingFactory(actiontypes.TARIFO_ACTIVATE),
  tarifoActivateError: errorFactory(actiontypes.TARIFO_ACTIVATE, forForms),
});
