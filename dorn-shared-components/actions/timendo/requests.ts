/*
 * Holds the back end requests of the appointment wizard. The reads fetch areas, stores, header
 * information, an appointment and free time slots, some adding to the answer what the reducer
 * needs to place it. Booking and cancelling are writes that also keep their result in a local
 * variable, from which evenGivenUp restores a success when the write was outdated after the back
 * end had answered.
 */
import type { FieldValues } from "@core/forms/fieldState";
import type { Outcome } from "@core/requests/outcome";
import type {
  AppointmentArea,
  AppointmentStore,
  BookedAppointment,
  HeaderInformation,
} from "@core/timendo/types";
import { isEmpty } from "@core/values/isEmpty";
import { read, type SharedRequest } from "@shared/actions/requests";
import { write } from "@shared/actions/writes";
import { actionTypes } from "@shared/actionTypes";
import { type StoreSearch, timendo } from "@shared/api/timendo";
import { readStart } from "@shared/utils/dateTimeUtils";

export function getAreas(storeId?: string): SharedRequest {
  return read({
    type: actionTypes.SHARED_GET_TIMENDO_AREAS,
    send: (state) => timendo(state).getAreas(storeId),
  });
}

export function getStores(search: StoreSearch): SharedRequest {
  return read({
    type: actionTypes.SHARED_GET_TIMENDO_STORES,
    send: (state) => timendo(state).getStores(search),
  });
}

/** Takes the store and the area of these ids as the chosen ones. */
export function getHeaderInformation(storeId?: string, areaId?: string): SharedRequest<HeaderInformation> {
  return read({
    type: actionTypes.SHARED_GET_TIMENDO_HEADER_INFO,
    send: (state) => timendo(state).getHeaderInformation(storeId, areaId),
  });
}

export function getAppointment(storeId: string, appointmentId: string): SharedRequest {
  return read({
    type: actionTypes.SHARED_GET_TIMENDO_APPOINTMENT,
    async send(state) {
      const answer = await timendo(state).getAppointment(storeId, appointmentId);
      // Not left to the reducer, which is part of the first load.
      return { ...answer, start: readStart(answer.start) };
    },
  });
}

/** With `daily` the answer is for the time step, without it for the calendar. */
export function getAvailableTimeSlots(
  storeId: string,
  areaId: string,
  start: Date,
  end: Date,
  daily?: boolean,
): SharedRequest {
  // The two uses have separate keys, so a day and a month can be on their way together: daily true
  // gives "day", false or left out gives "month".
  return read({
    type: actionTypes.SHARED_GET_AVAILABLE_TIME_SLOTS,
    key: daily ? "day" : "month",
    async send(state) {
      const answer = await timendo(state).getAvailableTimeSlots(storeId, areaId, start, end);
      // The requested start and the daily flag go along, since they tell which view and which
      // period the slots belong to. Both overwrite fields of the same name in the answer.
      return { ...answer, start, daily };
    },
  });
}

export function bookAppointment(
  start: Date,
  groupId: string,
  interventionId: string,
  values: FieldValues,
): SharedRequest {
  return async (dispatch, getState) => {
    // Taken before the write begins, so the result names the area and store chosen at that moment,
    // even if the wizard is reset while the booking waits.
    const { area, store, entryPoint } = getState().sharedTimendo;
    let answer: BookedAppointment | undefined;
    const booking = write({
      type: actionTypes.SHARED_BOOK_TIMENDO_APPOINTMENT,
      // Another visit may book while this one waits.
      key: entryPoint,
      failureShownBy: "form",
      async send(state) {
        const booked = await timendo(state).bookAppointment(start, groupId, interventionId, values);
        // An empty answer counts as a failure; as it throws before the assignment below, such a
        // booking can never be reported as done.
        if (isEmpty(booked)) throw new Error("The answer to the booking names no appointment");
        answer = booked;
        return { ...booked, start, area, store, entryPoint };
      },
    });
    // If the write was outdated after the answer came, the caller gets the bare booked record,
    // without the start, area, store and entry point that send adds.
    return evenGivenUp(await dispatch(booking), answer);
  };
}

export function cancelAppointment(
  area: Partial<AppointmentArea>,
  store: Partial<AppointmentStore>,
  appointment: Partial<BookedAppointment>,
): SharedRequest {
  return async (dispatch) => {
    let answer: { entryPoint: string } | undefined;
    const cancellation = write({
      type: actionTypes.SHARED_CANCEL_TIMENDO_APPOINTMENT,
      key: appointment.id,
      async send(state) {
        await timendo(state).cancelAppointment(area, store, appointment);
        // Set only after the back end has accepted the cancellation; a rejected call leaves it
        // undefined.
        answer = { entryPoint: state.sharedTimendo.entryPoint };
        return answer;
      },
    });
    return evenGivenUp(await dispatch(cancellation), answer);
  };
}

/** When a login ends, the shop gives up what is on its way for the customer. What was done by then stays done. */
function evenGivenUp(outcome: Outcome, answer: unknown): Outcome {
  // Outdated with an answer becomes done; outdated without one stays outdated, and a failed or
  // done outcome passes through untouched.
  return outcome.state === "outdated" && answer ? { state: "done", answer } : outcome;
}
