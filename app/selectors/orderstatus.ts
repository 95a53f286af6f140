/*
 * Reads the order status so that appointment data of one order does not show up under another.
 * Most entries are kept in records by order code and looked up with the code of the current order;
 * loading and error exist once and count only while they belong to that order.
 */
import type { RootState } from "@app/reducer/reducers";

type State = Pick<RootState, "orderstatus">;

export const orderStatusDataSelector = ({ orderstatus }: State) => orderstatus.orderStatusData;

export const deliveryAppointmentDataSelector = (state: State) =>
  ofCurrentOrder(state, state.orderstatus.deliveryAppointmentData);

export const deliveryAppointmentLoadingSelector = (state: State) =>
  isAskedFor(state) && state.orderstatus.deliveryAppointmentLoading;

export const deliveryAppointmentErrorSelector = (state: State) =>
  isAskedFor(state) && state.orderstatus.deliveryAppointmentError;

export const deliveryAppointmentTimerSelector = (state: State) =>
  ofCurrentOrder(state, state.orderstatus.deliveryAppointmentTimer);

export const selectedAppointmentSelector = (state: State) =>
  ofCurrentOrder(state, state.orderstatus.selectedAppointments);

export const setAppointmentSuccessSelector = (state: State) =>
  ofCurrentOrder(state, state.orderstatus.setAppointmentSuccess);

/** The proposal that has been booked, or else the one that is chosen. */
export function selectedAppointmentDataSelector(state: State) {
  // The index points into the proposals of the same order. It is compared with `undefined` because
  // 0 is a valid choice, the first proposal.
  const index = selectedAppointmentSelector(state);
  const chosen = index === undefined ? undefined : deliveryAppointmentDataSelector(state)?.proposals[index];
  return ofCurrentOrder(state, state.orderstatus.bookedAppointments) ?? chosen;
}

const isAskedFor = (state: State) =>
  state.orderstatus.deliveryAppointmentOrder === orderStatusDataSelector(state).orderCode;

/**
 * Undefined both without a current order and for an order that has no entry yet.
 */
function ofCurrentOrder<Entry>(state: State, entries: Record<string, Entry>): Entry | undefined {
  const { orderCode } = orderStatusDataSelector(state);
  return orderCode === undefined ? undefined : entries[orderCode];
}
