/*
 * Combines three reducers for the newsletter subscription: a failure is stored as an error of type
 * "server" and outlasts the start of a new attempt until a success clears it, while loading and
 * the subscribed flag come from the shared factories.
 */
import { actiontypes } from "@app/actiontypes";
import { hasSucceeded, loadingFactory, type StoredError } from "@app/utils/reducerFactories";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

const error: Reducer<StoredError | null> = (state = null, action) => {
  if (action.type === actiontypes.SUBSCRIBE_TO_NEWSLETTER_FAILURE) return { ...action.data, type: "server" };
  return action.type === actiontypes.SUBSCRIBE_TO_NEWSLETTER_SUCCESS ? null : state;
};

export const newsletterReducer = combineReducers({
  loading: loadingFactory(actiontypes.SUBSCRIBE_TO_NEWSLETTER),
  error,
  newsletterSubscribed: hasSucceeded(actiontypes.SUBSCRIBE_TO_NEWSLETTER),
});
