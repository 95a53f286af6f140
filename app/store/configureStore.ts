import { type AppDispatch, type RootState, reducers } from "@app/reducer/reducers";
import type { Action } from "@core/store/action";
import { applyMiddleware, combineReducers, createStore, type Reducer, type Store } from "redux";
import { thunk } from "redux-thunk";

export type ShopStore = Store<RootState, Action> & { dispatch: AppDispatch };

declare global {
  /** The one store of the page, for code outside the screen tree. */
  var reduxStore: ShopStore | undefined;
}

export function configureStore(preloadedState?: Partial<RootState>): ShopStore {
  // A slice that the state lacks starts as its reducer says; redux's types allow that for untyped actions only.
  const rootReducer = combineReducers(reducers) as Reducer<RootState, Action, Partial<RootState>>;
  return createStore(rootReducer, preloadedState, applyMiddleware(thunk));
}
