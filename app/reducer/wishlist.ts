/*
 * Keeps the wishlist and its item count, with flags for the requests that change it. The count can
 * come from the session data before the list is loaded; from then on it follows the entries.
 */
import { actiontypes } from "@app/actiontypes";
import { errorFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { Wishlist, WishlistData } from "@core/basket/Wishlist";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_WISHLIST_SUCCESS: Wishlist;
    ADD_TO_WISHLIST_SUCCESS: Wishlist;
    /** The product's code. */
    REMOVE_WISHLIST_ITEM_SUCCESS: string;
  }
}

const wishlistData: Reducer<WishlistData> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS:
      // A list that is there is newer than the count of the start.
      if (state.entries) return state;
      return { ...state, wishlistItemCount: action.data.wishlistItemCount };
    case actiontypes.REQUEST_WISHLIST_SUCCESS:
    case actiontypes.ADD_TO_WISHLIST_SUCCESS:
      // The count is taken from the entries and overrides any count in the answer, so the two
      // agree.
      return { ...action.data, wishlistItemCount: action.data.entries.length };
    case actiontypes.REMOVE_WISHLIST_ITEM_SUCCESS: {
      // The load that follows may fail.
      const entries = state.entries?.filter(({ code }) => code !== action.data);
      // With entries a, b and c, removing b leaves two and a count of 2. Before a list is loaded
      // there is nothing to filter, and the count stays too.
      return entries ? { ...state, entries, wishlistItemCount: entries.length } : state;
    }
    case actiontypes.REQUEST_WISHLIST_FAILURE:
      // A request that got no answer says nothing about the list, so the old one is kept; any
      // other failure empties it.
      return action.data.unanswered ? state : {};
    default:
      return state;
  }
};

const anyRequest = loadingFactory("REQUEST_WISHLIST", "REMOVE_WISHLIST_ITEM", "ADD_TO_CART_WISHLIST");

/** A removal ends with the load that follows it. */
const loading: Reducer<boolean> = (state = false, action) =>
  action.type === actiontypes.REMOVE_WISHLIST_ITEM_SUCCESS ? state : anyRequest(state, action);

export const wishlistReducer = combineReducers({
  loading,
  error: errorFactory("REQUEST_WISHLIST"),
  wishlistData,
  addToWishlistLoading: loadingFactory("ADD_TO_WISHLIST"),
});
