import { type AppDispatch, type RootState, reducers } from "@app/reducer/reducers";
import type { Action } from "@core/store/action";
import { applyMiddleware, combineReducers, createStore, type Store } from "redux";
import { thunk } from "redux-thunk";

export type ShopStore = Store<RootState, Action> & { dispatch: AppDispatch };

declare global {
  /** The one store of the page, for code outside the screen tree. */
  var reduxStore: ShopStore | undefined;
}

export function configureStore(preloadedState?: Partial<RootState>): ShopStore {
  return createStore(combineReducers(reducers), preloadedState, applyMiddleware(thunk));
}
