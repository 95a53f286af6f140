/*
 * Stores the answers to the three theme requests, each in a slice of its own, while error and
 * loading are shared by all three. The shared error passes the state through one error reducer
 * after another, each getting what the one before returned.
 */
import { errorFactory, lastAnswerFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import type { Inspirations, Theme, ThemeList } from "@core/themes/types";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_THEMES_SUCCESS: ThemeList;
    REQUEST_THEME_DETAILS_SUCCESS: Theme;
    REQUEST_INSPIRATIONS_SUCCESS: Inspirations;
  }
}

/**
 * Both the error reducers and the loading flag are built from this list, so a request added here
 * reaches both.
 */
const requests = ["REQUEST_THEMES", "REQUEST_THEME_DETAILS", "REQUEST_INSPIRATIONS"] as const;
const errors = requests.map((name) => errorFactory(name));

/** Of whichever request has come last. */
const error: Reducer<Failure | null> = (state = null, action) =>
  errors.reduce((last, reducer) => reducer(last, action), state);

export const themeReducer = combineReducers({
  themesData: lastAnswerFactory("REQUEST_THEMES"),
  themeData: lastAnswerFactory("REQUEST_THEME_DETAILS"),
  inspirationData: lastAnswerFactory("REQUEST_INSPIRATIONS"),
  error,
  loading: loadingFactory(...requests),
});
