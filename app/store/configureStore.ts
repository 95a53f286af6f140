import { type AppDispatch, type RootState, reducers } from "@app/reducer/reducers";
import { applyMiddleware, combineReducers, createStore } from "redux";
import { thunk } from "redux-thunk";

export interface ShopStore {
  dispatch: AppDispatch;
  getState(): RootState;
  subscribe(listener: () => void): () => void;
}

declare global {
  /** The one store of the page, for code outside the screen tree. */
  var reduxStore: ShopStore | undefined;
}

export function configureStore(preloadedState?: Partial<RootState>): ShopStore {
  return createStore(combineReducers(reducers), preloadedState, applyMiddleware(thunk));
}
