/*
 * Holds the order status lookup and, by order code, what belongs to a delivery appointment:
 * proposals, selection, booking result and timer. The field reducers run first, each on its own
 * part of the state. orderstatusReducer then compares the action with newestLookup and puts the
 * former orderStatusData back if the lookup that has just ended was overtaken by the other kind.
 */
import { actiontypes } from "@app/actiontypes";
import { failedFactory, loadingFactory } from "@app/utils/reducerFactories";
import type { DeliveryProposal, OrderStatusData } from "@core/order/OrderStatusData";
import type { Failure } from "@core/requests/outcome";
import type { Reducer } from "@core/store/action";
import { actionTypes } from "@shared/actionTypes";
import { omit } from "es-toolkit";
import { combineReducers } from "redux";

export interface DeliveryAppointmentData {
  /** Those of the last answer. */
  proposals: DeliveryProposal[];
  /** How many answers have followed the first. */
  requestCount: number;
  /**
   * Copied from the newest answer, so it is undefined again once an answer leaves it out.
   */
  noMoreAppointments?: boolean;
}

/**
 * Derived from setTimeout because its result is a number in browsers and an object in Node.
 */
export type TimerId = ReturnType<typeof setTimeout>;

/** By the order code of the lookup, whatever the purchase's single orders are called. */
type ByOrder<Entry> = Record<string, Entry>;

interface OfOrder {
  orderCode: string;
}

declare module "@core/store/action" {
  interface ActionData {
    REQUEST_ORDERSTATUS_SUCCESS: OrderStatusData;
    REQUEST_DELIVERYAPPOINTMENT: OfOrder;
    REQUEST_DELIVERYAPPOINTMENT_SUCCESS: OfOrder & {
      proposalEntries: DeliveryProposal[];
      noMoreAppointments?: boolean;
    };
    CLEAR_DELIVERYAPPOINTMENT: OfOrder;
    SET_SELECTED_APPOINTMENT: OfOrder & { proposalIdx: number };
    CLEAR_SELECTED_APPOINTMENT: OfOrder;
    SET_DELIVERYAPPOINTMENT_SUCCESS: OfOrder & { bookingData: unknown; slot?: DeliveryProposal };
    SET_DELIVERYAPPOINTMENT_FAILURE: OfOrder & Failure;
    SET_DELIVERYAPPOINTMENTTIMER: OfOrder & { timerId: TimerId };
    CLEAR_DELIVERYAPPOINTMENTTIMER: OfOrder;
  }
}

/** The order status screens and the account look up into one record: only the newest of both may fill or empty it. */
const newestLookup: Reducer<string> = (state = "", { type }) =>
  type === actiontypes.REQUEST_ORDERSTATUS || type === actionTypes.SHARED_GET_ORDERSTATUS ? type : state;

const orderStatusData: Reducer<OrderStatusData> = (state = {}, action) => {
  switch (action.type) {
    case actiontypes.REQUEST_ORDERSTATUS_SUCCESS:
    case actionTypes.SHARED_GET_ORDERSTATUS_SUCCESS:
      return action.data;
    // The start of this lookup empties the record at once, whereas the start of the shared one
    // leaves it in place until its success or failure.
    case actiontypes.REQUEST_ORDERSTATUS:
    case actiontypes.REQUEST_ORDERSTATUS_FAILURE:
    // The account opens the overview after a failure too, which must not show an earlier purchase then.
    case actionTypes.SHARED_GET_ORDERSTATUS_FAILURE:
      return {};
    default:
      return state;
  }
};

const deliveryAppointmentData: Reducer<ByOrder<DeliveryAppointmentData>> = (state = {}, { type, data }) => {
  if (type === actiontypes.CLEAR_DELIVERYAPPOINTMENT) return omit(state, [data.orderCode]);
  if (type !== actiontypes.REQUEST_DELIVERYAPPOINTMENT_SUCCESS) return state;
  const { orderCode, proposalEntries: proposals, noMoreAppointments } = data;
  // Without an entry this gives -1 + 1 = 0 for the first answer, then 1 for the second. Clearing
  // removes the whole entry, so the count begins at 0 again.
  const requestCount = (state[orderCode]?.requestCount ?? -1) + 1;
  // The new proposals replace the earlier ones of this order and are not appended to them.
  return { ...state, [orderCode]: { proposals, requestCount, noMoreAppointments } };
};

/** Whose proposals were asked for last: the two flags of that request tell nothing about other orders. */
const deliveryAppointmentOrder: Reducer<string> = (state = "", { type, data }) =>
  type === actiontypes.REQUEST_DELIVERYAPPOINTMENT ? data.orderCode : state;

/**
 * No selection means a missing key, not a special number, so index 0 is a selection like any
 * other.
 */
const selectedAppointments: Reducer<ByOrder<number>> = (state = {}, { type, data }) => {
  if (type === actiontypes.SET_SELECTED_APPOINTMENT) return { ...state, [data.orderCode]: data.proposalIdx };
  return type === actiontypes.CLEAR_SELECTED_APPOINTMENT ? omit(state, [data.orderCode]) : state;
};

/**
 * An order has three states here: no key before the first outcome, true after a success, false
 * after a failure.
 */
const setAppointmentSuccess: Reducer<ByOrder<boolean>> = (state = {}, { type, data }) => {
  if (type === actiontypes.SET_DELIVERYAPPOINTMENT_SUCCESS) return { ...state, [data.orderCode]: true };
  return type === actiontypes.SET_DELIVERYAPPOINTMENT_FAILURE ? { ...state, [data.orderCode]: false } : state;
};

/** What was sent. The customer may have gone back and chosen another meanwhile. */
const bookedAppointments: Reducer<ByOrder<DeliveryProposal | undefined>> = (state = {}, { type, data }) =>
  type === actiontypes.SET_DELIVERYAPPOINTMENT_SUCCESS ? { ...state, [data.orderCode]: data.slot } : state;

/**
 * Removing the id does not stop the timer; the reducer only forgets it.
 */
const deliveryAppointmentTimer: Reducer<ByOrder<TimerId>> = (state = {}, { type, data }) => {
  if (type === actiontypes.SET_DELIVERYAPPOINTMENTTIMER) return { ...state, [data.orderCode]: data.timerId };
  return type === actiontypes.CLEAR_DELIVERYAPPOINTMENTTIMER ? omit(state, [data.orderCode]) : state;
};

const fields = combineReducers({
  newestLookup,
  orderStatusData,
  orderStatusLoading: loadingFactory("REQUEST_ORDERSTATUS"),
  orderStatusError: failedFactory("REQUEST_ORDERSTATUS"),
  deliveryAppointmentData,
  deliveryAppointmentOrder,
  deliveryAppointmentLoading: loadingFactory("REQUEST_DELIVERYAPPOINTMENT"),
  deliveryAppointmentError: failedFactory("REQUEST_DELIVERYAPPOINTMENT"),
  selectedAppointments,
  setAppointmentSuccess,
  bookedAppointments,
  setAppointmentLoading: loadingFactory("SET_DELIVERYAPPOINTMENT"),
  setAppointmentError: failedFactory("SET_DELIVERYAPPOINTMENT"),
  deliveryAppointmentTimer,
});

/**
 * If REQUEST_ORDERSTATUS is followed by SHARED_GET_ORDERSTATUS, a late REQUEST_ORDERSTATUS_SUCCESS
 * does not begin with the newest type, so the previous orderStatusData is kept. The other fields
 * still come from next, which lets the loading flag and the error of the overtaken request settle.
 * On the very first call state is undefined and there is nothing to put back.
 */
export const orderstatusReducer: Reducer<ReturnType<typeof fields>> = (state, action) => {
  const next = fields(state, action);
  const isOvertaken = endsLookup(action.type) && !action.type.startsWith(next.newestLookup);
  return state && isOvertaken ? { ...next, orderStatusData: state.orderStatusData } : next;
};

/**
 * The trailing underscore leaves out the starting actions: REQUEST_ORDERSTATUS_FAILURE matches,
 * REQUEST_ORDERSTATUS does not.
 */
const endsLookup = (type: string) => /^(?:REQUEST|SHARED_GET)_ORDERSTATUS_/.test(type);
