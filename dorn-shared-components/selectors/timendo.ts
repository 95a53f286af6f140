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

/** The day and the time as far as they are known: the chosen ones, else those of the appointment. */
export function appointmentDates({ selectedDate, selectedTime, appointment }: TimendoState) {
  const start = readStart(appointment.start);
  return { date: selectedDate || start, time: selectedTime || start };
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
