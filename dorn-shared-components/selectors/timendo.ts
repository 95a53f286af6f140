import type { ProductRecord } from "@core/product/types";
import type { SharedState } from "@shared/reducers/reducers";
import type { TimendoState } from "@shared/reducers/timendoReducer";
import { readStart } from "@shared/utils/dateTimeUtils";

/** What the link or content page that opens the wizard has settled already. */
export interface EntryIds {
  areaId?: string;
  /** The store's group in the appointment service. */
  storeId?: string;
  /** Of an appointment to cancel, beside `storeId`. */
  appointmentId?: string;
  /** The area of a product; each store has its own for it. */
  masterAreaId?: string;
  productCode?: string;
}

/** The ids by which slots are asked for and booked. */
export function bookingIds({ store, area }: TimendoState, { storeId = "", areaId = "" }: EntryIds) {
  return {
    groupId: store.timendoGroupId || storeId,
    interventionId: store.timendoInterventionId || area.id || areaId,
  };
}

/** What has been chosen as far as it is known; where there is no choice, the dates are those of the appointment. */
export function chosenAppointment(timendo: TimendoState) {
  const { area, store, selectedDate, selectedTime, appointment } = timendo;
  const start = readStart(appointment.start);
  return { area, store, date: selectedDate || start, time: selectedTime || start };
}

/** What has been booked. The customer may have gone back and chosen anew since it was sent. */
export function bookedAppointment(timendo: TimendoState): ReturnType<typeof chosenAppointment> {
  const { area = timendo.area, store = timendo.store, start } = timendo.appointment;
  const date = readStart(start);
  return date ? { area, store, date, time: date } : chosenAppointment(timendo);
}

export function isWizardLoading(timendo: TimendoState): boolean {
  return (
    timendo.informationLoading ||
    timendo.timeSlotsLoading ||
    timendo.storesLoading ||
    timendo.areasLoading ||
    timendo.appointmentLoading ||
    timendo.cancelAppointmentLoading
  );
}

/** The product from whose screen this run began; the store may still hold that of an earlier one. */
export function advisedProduct({ sharedProduct, sharedTimendo }: SharedState): ProductRecord | undefined {
  const product = sharedProduct.productDetails;
  const { entryPoint } = sharedTimendo;
  const isOwn = product && entryPoint.startsWith("/timendo/pds/") && entryPoint.endsWith(`/${product.code}`);
  return isOwn ? product : undefined;
}
