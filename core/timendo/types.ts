/*
 * The records of the appointment service. Area, store and customer go back to it as they came when an appointment
 * is cancelled, so they keep their nulls.
 */

/** What a customer can be advised on. */
export interface AppointmentArea {
  /** Names the area in a booking, unless the store has an id of its own for it. */
  id: string;
  /** Names the area in a search for stores. */
  externId: string;
  name?: string | null;
  publicName?: string | null;
  /** Of one appointment, in minutes. */
  length: number;
  /** Key of its picture. */
  thumbnail?: string | null;
}

export interface AppointmentStore {
  timendoGroupId: string;
  /** The store's own id of the area that was asked for. */
  timendoInterventionId?: string | null;
  name: string;
  address?: Partial<Record<"streetname" | "streetnumber" | "postalCode" | "town", string | null>> | null;
  /** Line-break tags stand between its lines. */
  openingHoursText?: string | null;
}

/** The digits of `start` are the time on the store's clock, whatever zone follows them. */
export interface TimeSlot {
  start: string;
}

export type AppointmentCustomer = Partial<
  Record<"gender" | "firstName" | "lastName" | "phone" | "email", string | null>
>;

export interface BookedAppointment {
  id: string;
  /** A text as a booking is answered, a date once an appointment has been loaded. */
  start?: string | Date | null;
  customer?: AppointmentCustomer | null;
  interventionId?: string | null;
  /** What it was booked for, whatever has been chosen since; not sent by the back end. */
  area?: Partial<AppointmentArea>;
  store?: Partial<AppointmentStore>;
  /** Of the run through the wizard that has booked it. */
  entryPoint?: string;
}

export interface HeaderInformation {
  storeInformation?: AppointmentStore | null;
  areaInformation?: AppointmentArea | null;
}

export interface AppointmentAnswer extends HeaderInformation {
  appointmentId: string;
  start?: string | null;
  customer?: AppointmentCustomer | null;
}

export interface AreasAnswer {
  areas?: AppointmentArea[] | null;
}

export interface StoresAnswer {
  pointOfServices?: AppointmentStore[] | null;
}

export interface TimeSlotsAnswer {
  availableTimeslots?: TimeSlot[];
}

/** Two full hours of a day. */
export type HourRange = [from: number, to: number];
