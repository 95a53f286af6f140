/*
 * Keeps the answer, the failure and the loading flag of the brochure request side by side, each
 * made by a factory from the same action name.
 */
import { errorFactory, lastAnswerFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { BrochureList } from "@core/brochures/types";
import { combineReducers } from "redux";

/**
 * Merged into the store's shared interface, which gives `action.data` its type; a key that is
 * declared twice must have the same type.
 */
declare module "@core/store/action" {
  interface ActionData {
    REQUEST_BROCHURES_SUCCESS: BrochureList;
  }
}

export const brochureReducer = combineReducers({
  brochures: lastAnswerFactory("REQUEST_BROCHURES"),
  error: errorFactory("REQUEST_BROCHURES"),
  loading: loadingFactory("REQUEST_BROCHURES"),
});
