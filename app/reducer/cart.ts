import { actiontypes } from "@app/actiontypes";
import { type CountedEntry, getEntriesQuantity } from "@app/utils/pricecalcutils";
import type { Reducer } from "@core/store/action";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { combineReducers } from "redux";

interface CartContent {
  entries?: CountedEntry[];
  cartItemCount?: number;
}

declare module "@core/store/action" {
  interface ActionData {
    ADD_TO_CART_SUCCESS: CartContent;
  }
}

const cartContent: Reducer<CartContent> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS:
      return { ...state, cartItemCount: action.data.cartItemCount };
    case actiontypes.ADD_TO_CART_SUCCESS: {
      const cart = action.data;
      return { ...cart, cartItemCount: getEntriesQuantity(cart.entries) };
    }
    default:
      return state;
  }
};

export const cartReducer = combineReducers({ cartContent: forgetOnLogout(cartContent) });
