import { actiontypes } from "@app/actiontypes";
import { payloadOf, type Reducer } from "@core/store/action";
import { forgetOnLogout } from "@shared/utils/forgetOnLogout";
import { combineReducers } from "redux";

interface ReservationCart {
  reservationItemCount?: number;
}

const reservationCart: Reducer<ReservationCart> = (state = {}, action) =>
  action.type === actiontypes.REQUEST_INITIALSESSIONDATA_SUCCESS
    ? { ...state, reservationItemCount: payloadOf<ReservationCart>(action).reservationItemCount }
    : state;

export const reservationReducer = combineReducers({ reservationCart: forgetOnLogout(reservationCart) });
