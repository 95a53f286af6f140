import type { Action } from "@core/store/action";
import type { HourRange } from "@core/timendo/types";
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
export const resetWizard = () => record({ type: actionTypes.SHARED_TIMENDO_WIZARD_RESET });

/** Chooses one of the listed areas; an id that is not among them leaves none chosen. */
export function selectArea(externId: string): SharedThunk {
  return (dispatch, getState) => {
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
  return (dispatch) => void dispatch(action);
}
