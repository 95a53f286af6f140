/*
 * Holds the basket, the last failure of loading or updating it, and the loading flags. A basket
 * from the server replaces the stored one whole, and its item count is worked out anew from its
 * entries. The session's start data brings a count alone, which is taken only until a basket or a
 * clearing has come.
 */
import { actiontypes } from "@app/actiontypes";
import { loadingFactory } from "@app/utils/reducerFactories";
import type { Basket, CartContent } from "@core/basket/Basket";
import { getEntriesQuantity } from "@core/basket/getEntriesQuantity";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import { combineReducers } from "redux";

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_CART_SUCCESS: Basket;
    ADD_TO_CART_SUCCESS: Basket;
    UPDATE_CART_SUCCESS: Basket;
  }
}

/** Newer than the count that the start may still bring, as is a cart with entries. */
const emptied: CartContent = {};

const cartContent: Reducer<CartContent> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS:
      // The test for `emptied` is by identity, so the initial `{}` and the `{}` after a failure
      // still take the session's count, while a cart that was cleared does not.
      if (state.entries || state === emptied) return state;
      return { ...state, cartItemCount: action.data.cartItemCount };
    case actiontypes.REQUEST_CART_SUCCESS:
    case actiontypes.ADD_TO_CART_SUCCESS:
    case actiontypes.UPDATE_CART_SUCCESS:
      return { ...action.data, cartItemCount: getEntriesQuantity(action.data.entries) };
    case actiontypes.REQUEST_CART_FAILURE:
    case actiontypes.UPDATE_CART_FAILURE:
      // An unanswered request says nothing about the basket, so the known one stays; any other
      // failure drops it.
      return action.data.unanswered ? state : {};
    case actiontypes.CLEAR_CART:
      return emptied;
    default:
      return state;
  }
};

const cartError: Reducer<Failure | null> = (state = null, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_CART_FAILURE:
    case actiontypes.UPDATE_CART_FAILURE:
      return action.data;
    // A new attempt clears the old failure as it starts, not only when it succeeds.
    case actiontypes.REQUEST_CART:
    case actiontypes.REQUEST_CART_SUCCESS:
    case actiontypes.UPDATE_CART:
    case actiontypes.UPDATE_CART_SUCCESS:
    case actiontypes.CLEAR_CART:
      return null;
    default:
      return state;
  }
};

export const cartReducer = combineReducers({
  cartContent,
  cartLoading: loadingFactory("REQUEST_CART"),
  cartError,
  addToCartLoading: loadingFactory("ADD_TO_CART"),
  updateCartLoading: loadingFactory("UPDATE_CART"),
});
