/*
 * Makes the plain actions for the appointment chosen for an order and for its timer. Each carries
 * the order code, which tells the orders apart.
 */
import { actiontypes } from "@app/actiontypes";
import type { TimerId } from "@app/reducer/orderstatus";

export function setSelectedAppointment(orderCode: string, proposalIdx: number) {
  return { type: actiontypes.SET_SELECTED_APPOINTMENT, data: { orderCode, proposalIdx } };
}

export function clearDeliveryAppointment(orderCode: string) {
  return { type: actiontypes.CLEAR_DELIVERYAPPOINTMENT, data: { orderCode } };
}

export function setDeliveryAppointmentTimer(orderCode: string, timerId: TimerId) {
  return { type: actiontypes.SET_DELIVERYAPPOINTMENTTIMER, data: { orderCode, timerId } };
}

/**
 * Only makes the action: no clearTimeout is called here.
 */
export function clearDeliveryAppointmentTimer(orderCode: string) {
  return { type: actiontypes.CLEAR_DELIVERYAPPOINTMENTTIMER, data: { orderCode } };
}
