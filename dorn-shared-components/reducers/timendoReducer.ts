/*
 * Holds what an appointment wizard needs between its steps: the lists to choose from, the choices,
 * the free slots, the appointment and the progress of the requests. An action first meets
 * `timendoReducer`, which ignores a booking or cancellation sent under another entry point, and
 * then goes through the slices of `visitReducer`. One action can fill several slices: a loaded
 * appointment sets area, store, appointment and date together. Two wrappers return slices to their
 * defaults, on a wizard reset or on a new entry point. The entry point must therefore be set
 * before anything is sent under it, or the success is dropped.
 */
import type { Action, ActionType, Reducer } from "@core/store/action";
import type {
  AppointmentAnswer,
  AppointmentArea,
  AppointmentStore,
  AreasAnswer,
  BookedAppointment,
  HeaderInformation,
  HourRange,
  StoresAnswer,
  TimeSlot,
  TimeSlotsAnswer,
} from "@core/timendo/types";
import { actionTypes } from "@shared/actionTypes";
import { DEFAULT_CLOSING_HOUR, DEFAULT_OPENING_HOUR } from "@shared/utils/openingHours";
import { errorFactory, loadingFactory, successFactory } from "@shared/utils/reducerFactories";
import { combineReducers } from "redux";

/**
 * Ties each payload to its action type, so that a check of `action.type` in the reducers below
 * also narrows `action.data`.
 */
declare module "@core/store/action" {
  interface ActionData {
    SHARED_GET_TIMENDO_AREAS_SUCCESS: AreasAnswer;
    SHARED_GET_TIMENDO_STORES_SUCCESS: StoresAnswer;
    SHARED_GET_TIMENDO_HEADER_INFO_SUCCESS: HeaderInformation;
    /**
     * `start` is retyped as an optional Date, so whoever dispatches this must supply a Date or
     * leave it out.
     */
    SHARED_GET_TIMENDO_APPOINTMENT_SUCCESS: Omit<AppointmentAnswer, "start"> & { start?: Date };
    /**
     * `start` and `daily` are added to the answer: `daily` decides which list is filled, and
     * `start` dates the month's list.
     */
    SHARED_GET_AVAILABLE_TIME_SLOTS_SUCCESS: TimeSlotsAnswer & { start: Date; daily?: boolean };
    SHARED_BOOK_TIMENDO_APPOINTMENT_SUCCESS: BookedAppointment & Sent;
    SHARED_CANCEL_TIMENDO_APPOINTMENT_SUCCESS: Sent;
    /**
     * Has the shape of the header information, so one branch of `area` serves the selection, the
     * header and the loaded appointment. The store's selection works likewise.
     */
    SHARED_TIMENDO_AREA_SELECT: Pick<HeaderInformation, "areaInformation">;
    SHARED_TIMENDO_STORE_SELECT: Pick<HeaderInformation, "storeInformation">;
    SHARED_TIMENDO_SELECT_DATE: Date;
    SHARED_TIMENDO_SELECT_TIME: Date;
    SHARED_TIMENDO_SELECT_TIME_FILTER: HourRange;
    SHARED_TIMENDO_ENTRY_POINT: string;
  }
}

/** What a visit of the wizard has sent names the entry of that visit. */
interface Sent {
  entryPoint: string;
}

export type TimendoState = ReturnType<typeof visitReducer>;

/**
 * Passes undefined in place of the state when the given action arrives, so the wrapped reducer
 * falls back to its default parameter. The reducer still receives the action itself.
 */
const forgetOn =
  (type: ActionType) =>
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    reducer(action.type === type ? undefined : state, action);

/** For what belongs to one run through the wizard. */
const forgetOnReset = forgetOn(actionTypes.SHARED_TIMENDO_WIZARD_RESET);
/** For what was sent: whoever goes back to the first question waits for its end, but no other visit does. */
const forgetOnEntry = forgetOn(actionTypes.SHARED_TIMENDO_ENTRY_POINT);

const area: Reducer<Partial<AppointmentArea>> = (state = {}, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_TIMENDO_HEADER_INFO_SUCCESS:
    case actionTypes.SHARED_TIMENDO_AREA_SELECT:
    case actionTypes.SHARED_GET_TIMENDO_APPOINTMENT_SUCCESS:
      // An answer without an area clears the previous one. The empty object lets `bookingIds` read
      // `area.id` without a check and fall back to the id from the entry.
      return action.data.areaInformation ?? {};
    case actionTypes.SHARED_GET_TIMENDO_HEADER_INFO_FAILURE:
    case actionTypes.SHARED_TIMENDO_AREA_RESET:
      return {};
    default:
      return state;
  }
};

const areas: Reducer<AppointmentArea[]> = (state = [], action) => {
  if (action.type === actionTypes.SHARED_GET_TIMENDO_AREAS_SUCCESS) return action.data.areas ?? [];
  return action.type === actionTypes.SHARED_GET_TIMENDO_AREAS_FAILURE ? [] : state;
};

const store: Reducer<Partial<AppointmentStore>> = (state = {}, action) => {
  switch (action.type) {
    case actionTypes.SHARED_GET_TIMENDO_HEADER_INFO_SUCCESS:
    case actionTypes.SHARED_TIMENDO_STORE_SELECT:
    case actionTypes.SHARED_GET_TIMENDO_APPOINTMENT_SUCCESS:
      return action.data.storeInformation ?? {};
    case actionTypes.SHARED_GET_TIMENDO_HEADER_INFO_FAILURE:
    case actionTypes.SHARED_TIMENDO_STORE_RESET:
      return {};
    default:
      return state;
  }
};

const stores: Reducer<AppointmentStore[]> = (state = [], action) => {
  if (action.type === actionTypes.SHARED_GET_TIMENDO_STORES_SUCCESS) return action.data.pointOfServices ?? [];
  return action.type === actionTypes.SHARED_GET_TIMENDO_STORES_FAILURE ? [] : state;
};

const appointment: Reducer<Partial<BookedAppointment>> = (state = {}, action) => {
  switch (action.type) {
    case actionTypes.SHARED_BOOK_TIMENDO_APPOINTMENT_SUCCESS:
      return action.data;
    case actionTypes.SHARED_GET_TIMENDO_APPOINTMENT_SUCCESS: {
      const { start, customer, appointmentId } = action.data;
      // Area and store are not copied: the same action puts them into their own slices, where
      // `bookedAppointment` finds them when the appointment has none.
      return { start, customer, id: appointmentId };
    }
    case actionTypes.SHARED_CANCEL_TIMENDO_APPOINTMENT_SUCCESS:
      return {};
    default:
      return state;
  }
};

/** An empty appointment does not tell: it is also empty where there never was one. */
const isCancelled: Reducer<boolean> = (state = false, { type }) => {
  if (type === actionTypes.SHARED_CANCEL_TIMENDO_APPOINTMENT_SUCCESS) return true;
  // Only a new booking takes the mark back: after a cancellation the state is true, a booking
  // makes it false, and other actions keep it.
  return state && type !== actionTypes.SHARED_BOOK_TIMENDO_APPOINTMENT_SUCCESS;
};

/** One request fills two lists: that of the calendar's month, and that of one day. */
function timeSlots({ daily }: { daily: boolean }): Reducer<TimeSlot[]> {
  // A missing `daily` counts as false, so such an answer goes to the month's list. With `daily:
  // true` the day's list is replaced and the month's stays. An answer without slots empties the
  // list it belongs to.
  return (state = [], action) =>
    action.type === actionTypes.SHARED_GET_AVAILABLE_TIME_SLOTS_SUCCESS && !!action.data.daily === daily
      ? (action.data.availableTimeslots ?? [])
      : state;
}

/** A day of the month that `availableTimeSlots` belongs to. */
const timeSlotsMonth: Reducer<Date | ""> = (state = "", action) =>
  action.type === actionTypes.SHARED_GET_AVAILABLE_TIME_SLOTS_SUCCESS && !action.data.daily
    ? action.data.start
    : state;

const selectedDate: Reducer<Date | ""> = (state = "", action) => {
  switch (action.type) {
    case actionTypes.SHARED_TIMENDO_SELECT_DATE:
      return action.data;
    case actionTypes.SHARED_GET_TIMENDO_APPOINTMENT_SUCCESS:
      // Loading an appointment selects its day but not its time; `chosenAppointment` takes the
      // time from the appointment as long as `selectedTime` is unset.
      return action.data.start ?? "";
    case actionTypes.SHARED_TIMENDO_SELECT_DATE_RESET:
      // A reducer under `combineReducers` must not return undefined, so a missing choice needs a
      // value of its own. It is falsy, which the fallbacks in the selectors rely on.
      return "";
    default:
      return state;
  }
};

const selectedTime: Reducer<Date | ""> = (state = "", action) => {
  if (action.type === actionTypes.SHARED_TIMENDO_SELECT_TIME) return action.data;
  return action.type === actionTypes.SHARED_TIMENDO_SELECT_TIME_RESET ? "" : state;
};

const entryPoint: Reducer<string> = (state = "", action) =>
  action.type === actionTypes.SHARED_TIMENDO_ENTRY_POINT ? action.data : state;

const wholeDay: HourRange = [DEFAULT_OPENING_HOUR, DEFAULT_CLOSING_HOUR];

const timeFilters: Reducer<HourRange> = (state = wholeDay, action) => {
  switch (action.type) {
    case actionTypes.SHARED_TIMENDO_SELECT_TIME_FILTER:
      return action.data;
    case actionTypes.SHARED_TIMENDO_SELECT_TIME_FILTER_RESET:
    // Dropping the store or the area also widens the filter, so a range chosen for one store is
    // not carried over to the next.
    case actionTypes.SHARED_TIMENDO_STORE_RESET:
    case actionTypes.SHARED_TIMENDO_AREA_RESET:
      return wholeDay;
    default:
      return state;
  }
};

/**
 * The wrapper sets how long a slice lives. `areas`, `stores` and `entryPoint` are bare and survive
 * a wizard reset, while the choices and slots return to their defaults. The loading states of
 * booking and cancelling are tied to the entry point instead, so a reset within a visit does not
 * hide that a request is still running.
 */
const visitReducer = combineReducers({
  area: forgetOnReset(area),
  areas,
  areasLoading: forgetOnReset(loadingFactory("SHARED_GET_TIMENDO_AREAS")),
  areasError: errorFactory("SHARED_GET_TIMENDO_AREAS"),
  store: forgetOnReset(store),
  stores,
  storesLoading: forgetOnReset(loadingFactory("SHARED_GET_TIMENDO_STORES")),
  storesErrors: errorFactory("SHARED_GET_TIMENDO_STORES"),
  storesSuccess: successFactory("SHARED_GET_TIMENDO_STORES"),
  informationLoading: forgetOnReset(loadingFactory("SHARED_GET_TIMENDO_HEADER_INFO")),
  informationError: errorFactory("SHARED_GET_TIMENDO_HEADER_INFO"),
  appointment: forgetOnReset(appointment),
  appointmentInfoLoading: forgetOnReset(loadingFactory("SHARED_GET_TIMENDO_APPOINTMENT")),
  appointmentInfoErrors: errorFactory("SHARED_GET_TIMENDO_APPOINTMENT"),
  appointmentLoading: forgetOnEntry(loadingFactory("SHARED_BOOK_TIMENDO_APPOINTMENT")),
  appointmentErrors: errorFactory("SHARED_BOOK_TIMENDO_APPOINTMENT", { type: "server", occ: true }),
  cancelAppointmentLoading: forgetOnEntry(loadingFactory("SHARED_CANCEL_TIMENDO_APPOINTMENT")),
  cancelAppointmentErrors: errorFactory("SHARED_CANCEL_TIMENDO_APPOINTMENT"),
  isCancelled: forgetOnReset(isCancelled),
  availableTimeSlots: forgetOnReset(timeSlots({ daily: false })),
  availableTimeSlotsDay: forgetOnReset(timeSlots({ daily: true })),
  timeSlotsMonth: forgetOnReset(timeSlotsMonth),
  timeSlotsLoading: forgetOnReset(loadingFactory("SHARED_GET_AVAILABLE_TIME_SLOTS")),
  timeSlotsError: errorFactory("SHARED_GET_AVAILABLE_TIME_SLOTS"),
  selectedDate: forgetOnReset(selectedDate),
  selectedTime: forgetOnReset(selectedTime),
  entryPoint,
  timeFilters: forgetOnReset(timeFilters),
});

/** All that the appointment wizard knows between its steps. What another visit has sent changes nothing in this one. */
export const timendoReducer: Reducer<TimendoState> = (state, action) =>
  state && isSentElsewhere(action, state) ? state : visitReducer(state, action);

function isSentElsewhere(action: Action, { entryPoint }: TimendoState): boolean {
  switch (action.type) {
    case actionTypes.SHARED_BOOK_TIMENDO_APPOINTMENT_SUCCESS:
    case actionTypes.SHARED_CANCEL_TIMENDO_APPOINTMENT_SUCCESS:
      // Compares with the entry point in the state before the action. If a booking was sent under
      // "/a" and the wizard has since been entered at "/b", its success leaves the whole state as
      // it is, loading included.
      return action.data.entryPoint !== entryPoint;
    default:
      return false;
  }
}
