import { atHour, endOfDay, getFirstDayOfMonth } from "@core/dates/calendarSteps";
import { readableFailure } from "@core/requests/outcome";
import type { HeaderInformation } from "@core/timendo/types";
import { isEmpty } from "@core/values/isEmpty";
import { showErrors } from "@shared/actions/errors";
import { clearFormData } from "@shared/actions/forms";
import { getProductDetails } from "@shared/actions/product";
import type { SharedRequest } from "@shared/actions/requests";
import type { StoreSearch } from "@shared/api/timendo";
import type { SharedThunk } from "@shared/reducers/reducers";
import { bookingIds, type EntryIds } from "@shared/selectors/timendo";
import { resetWizard, setEntryPoint } from "./choices";
import { getAppointment, getAreas, getAvailableTimeSlots, getHeaderInformation, getStores } from "./requests";

/** Its values are kept from step to step, but not for another appointment. */
export const CONTACT_FORM = "timendoContactForm";

/** Begins a run and loads what its first step shows. It fails when that step would be of no use. */
export function startWizard(path: string, ids: EntryIds): SharedRequest {
  const { areaId, storeId, appointmentId, masterAreaId, productCode } = ids;
  return async (dispatch, getState) => {
    const { entryPoint, appointment } = getState().sharedTimendo;
    // What follows a cancellation is a new booking in the same store.
    const entry = appointmentId ? `/timendo/new/${storeId}` : path.replace(/\/$/, "");
    dispatch(resetWizard());
    // Who goes back to the first question has typed for this appointment, and may have sent it.
    if (entryPoint !== entry) dispatch(setEntryPoint(entry));
    if (entryPoint !== entry || !isEmpty(appointment)) dispatch(clearFormData(CONTACT_FORM));
    if (appointmentId) return dispatch(getAppointment(storeId ?? "", appointmentId));

    if (productCode) void dispatch(getProductDetails(productCode, "VARIANT"));

    if (!areaId && !masterAreaId) {
      // Where the store can't be had, the customer is asked for one.
      const [areas] = await Promise.all([
        dispatch(getAreas(storeId)),
        storeId && dispatch(getHeaderInformation(storeId)),
      ]);
      return areas;
    }

    const given = areaId ? await dispatch(loadChoices(storeId, areaId)) : undefined;
    if (given && given.state !== "done") return given;
    const searched = masterAreaId || given?.answer.areaInformation?.externId;
    await dispatch(storeId ? loadRestOfMonth(ids) : loadStores({ areaId: searched }));
    return { state: "done", answer: undefined };
  };
}

/** Fails also when the answer lacks a record that was asked for: nothing can be booked without it. */
export function loadChoices(storeId?: string, areaId?: string): SharedRequest<HeaderInformation> {
  return async (dispatch, getState) => {
    const outcome = await dispatch(getHeaderInformation(storeId, areaId));
    const { answer } = outcome;
    const isLacking = answer && (!answer.areaInformation || (storeId && !answer.storeInformation));
    return isLacking ? { state: "failed", failure: readableFailure({}, getState().locale) } : outcome;
  };
}

export const loadStores = (search: StoreSearch) => tellingFailure(getStores(search));

/** The free slots of what has been chosen. */
export function loadTimeSlots(ids: EntryIds, start: Date, end: Date, daily?: boolean): SharedRequest {
  return (dispatch, getState) => {
    const { groupId, interventionId } = bookingIds(getState().sharedTimendo, ids);
    return dispatch(tellingFailure(getAvailableTimeSlots(groupId, interventionId, start, end, daily)));
  };
}

export function loadRestOfMonth(ids: EntryIds): SharedRequest {
  const now = new Date();
  return loadTimeSlots(ids, now, getFirstDayOfMonth(now, 1));
}

/** Asks again what is free on the chosen day. Without an answer, the old list stays. */
export function renewDay(ids: EntryIds): SharedThunk {
  return (dispatch, getState) => {
    const { sharedTimendo } = getState();
    const { selectedDate: day } = sharedTimendo;
    const { groupId, interventionId } = bookingIds(sharedTimendo, ids);
    if (day)
      void dispatch(getAvailableTimeSlots(groupId, interventionId, atHour(day, 0), endOfDay(day), true));
  };
}

/** The step goes on with an empty list, which would otherwise read as "nothing is free". */
export function tellingFailure<Answer>(request: SharedRequest<Answer>): SharedRequest<Answer> {
  return async (dispatch) => {
    const outcome = await dispatch(request);
    if (outcome.state === "failed") dispatch(showErrors(outcome.failure));
    return outcome;
  };
}
