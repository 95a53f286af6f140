import { actiontypes } from "@app/actiontypes";
import type { Reducer } from "@core/store/action";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { combineReducers } from "redux";

interface WishlistData {
  wishlistItemCount?: number;
}

const wishlistData: Reducer<WishlistData> = (state = {}, action) =>
  action.type === actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS
    ? { ...state, wishlistItemCount: action.data.wishlistItemCount }
    : state;

export const wishlistReducer = combineReducers({ wishlistData: forgetOnLogout(wishlistData) });
