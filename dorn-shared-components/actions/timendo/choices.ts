/*
 * Records what the customer chooses in the appointment wizard and takes choices back. Plain
 * choices are dispatched as they are, while an area or store is first looked up by id in the lists
 * that earlier requests put into the store. Ending a run outdates its reads before the state is
 * reset.
 */
import type { Action } from "@core/store/action";
import type { HourRange } from "@core/timendo/types";
import { outdateAll } from "@shared/actions/requests";
import { actionTypes } from "@shared/actionTypes";
import type { SharedThunk } from "@shared/reducers/reducers";

export const setEntryPoint = (path: string) =>
  record({ type: actionTypes.SHARED_TIMENDO_ENTRY_POINT, data: path });
export const selectDate = (day: Date) => record({ type: actionTypes.SHARED_TIMENDO_SELECT_DATE, data: day });
export const selectTime = (start: Date) =>
  record({ type: actionTypes.SHARED_TIMENDO_SELECT_TIME, data: start });
export const selectTimeFilter = (hours: HourRange) =>
  record({ type: actionTypes.SHARED_TIMENDO_SELECT_TIME_FILTER, data: hours });

export const resetArea = () => record({ type: actionTypes.SHARED_TIMENDO_AREA_RESET });
export const resetStore = () => record({ type: actionTypes.SHARED_TIMENDO_STORE_RESET });
export const resetDate = () => record({ type: actionTypes.SHARED_TIMENDO_SELECT_DATE_RESET });
export const resetTime = () => record({ type: actionTypes.SHARED_TIMENDO_SELECT_TIME_RESET });

/** Ends a run. What it has asked for must not fill the next one. */
export function resetWizard(): SharedThunk {
  return (dispatch) => {
    // Comes before the reset, so that no answer can slip into the state that the next run starts
    // from.
    dispatch(outdateAll(runRequests));
    dispatch({ type: actionTypes.SHARED_TIMENDO_WIZARD_RESET });
  };
}

/**
 * A new read that fills the wizard's state belongs in this list, or its late answer would survive
 * a reset. Booking and cancellation are not in it, so a reset does not outdate them.
 */
const runRequests = [
  actionTypes.SHARED_GET_TIMENDO_AREAS,
  actionTypes.SHARED_GET_TIMENDO_STORES,
  actionTypes.SHARED_GET_TIMENDO_HEADER_INFO,
  actionTypes.SHARED_GET_TIMENDO_APPOINTMENT,
  actionTypes.SHARED_GET_AVAILABLE_TIME_SLOTS,
];

/** Chooses one of the listed areas; an id that is not among them leaves none chosen. */
export function selectArea(externId: string): SharedThunk {
  return (dispatch, getState) => {
    // The lists must be loaded before this is dispatched: with an empty list, find gives undefined
    // and the action carries no area.
    const areaInformation = getState().sharedTimendo.areas.find((area) => area.externId === externId);
    dispatch({ type: actionTypes.SHARED_TIMENDO_AREA_SELECT, data: { areaInformation } });
  };
}

/** The same for the listed stores. */
export function selectStore(groupId: string): SharedThunk {
  return (dispatch, getState) => {
    const storeInformation = getState().sharedTimendo.stores.find(
      (store) => store.timendoGroupId === groupId,
    );
    dispatch({ type: actionTypes.SHARED_TIMENDO_STORE_SELECT, data: { storeInformation } });
  };
}

function record(action: Action): SharedThunk {
  // The void drops the dispatched action, so the thunk returns undefined.
  return (dispatch) => void dispatch(action);
}
