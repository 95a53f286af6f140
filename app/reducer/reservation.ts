import { actiontypes } from "@app/actiontypes";
import type { Reducer } from "@core/store/action";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { combineReducers } from "redux";

interface ReservationCart {
  reservationItemCount?: number;
}

const reservationCart: Reducer<ReservationCart> = (state = {}, action) =>
  action.type === actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS
    ? { ...state, reservationItemCount: action.data.reservationItemCount }
    : state;

export const reservationReducer = combineReducers({ reservationCart: forgetOnLogout(reservationCart) });
