/*
 * Builds the client that leads through an appointment: areas and stores, free time slots, booking,
 * reading and cancelling. Reads go through a local `get` that turns an empty answer into an error,
 * while booking and cancelling post directly. Dates are formatted with the context's locale and
 * config before they are sent. What the reads and the booking return can later be handed to the
 * cancellation, so most of them keep their nulls.
 */
import type { Config } from "@core/configuration/configuration";
import type { FieldValues } from "@core/forms/fieldState";
import type { Locale } from "@core/locale/locale";
import type {
  AppointmentAnswer,
  AppointmentArea,
  AppointmentStore,
  AreasAnswer,
  BookedAppointment,
  HeaderInformation,
  StoresAnswer,
  TimeSlotsAnswer,
} from "@core/timendo/types";
import { pathSegment } from "@core/urls/pathSegment";
import { formatDate } from "@shared/utils/common";
import { APPOINTMENT_API_DATE_FORMAT, SLOTS_API_DATE_FORMAT } from "@shared/utils/dateTimeUtils";
import { objectToQuerystring } from "@shared/utils/queryStrings";
import { createApiForEndpoint } from "./createApiForEndpoint";
import type { RequestOptions } from "./restRequest";

export interface StoreSearch {
  areaId?: string;
  postalCode?: string;
}

/** For the records that a cancellation sends back. */
const whole = { keepNulls: true };

/** The appointment service. It wants every key of a query, also one without a value. */
export function timendo(context: { config: Config; locale: Locale }) {
  const api = createApiForEndpoint("/appointments", "v3", context.config);

  // Callers get an `Answer` without null or undefined, because an empty answer rejects the promise
  // instead.
  async function get<Answer>(path: string, options?: RequestOptions): Promise<Answer> {
    const answer = await api.get<Answer | null | undefined>(path, options);
    if (!answer) throw new Error("The appointment service has answered with nothing");
    return answer;
  }
  return {
    getAvailableTimeSlots(storeId: string, areaId: string, from: Date, until: Date) {
      // Both ends of the range take the same format, which differs from the one a booking uses.
      const [start, end] = [from, until].map((date) => formatDate(context, date, SLOTS_API_DATE_FORMAT));
      const query = objectToQuerystring({ areaId, storeId, start, end });
      return get<TimeSlotsAnswer>(`/availableTimeslots?${query}`);
    },

    getHeaderInformation(storeId = "", areaId = "") {
      // The full set of fields is requested only once an area is known; without one, `fields` is
      // undefined.
      const query = objectToQuerystring({ areaId, storeId, fields: areaId ? "FULL" : undefined });
      return get<HeaderInformation>(`/information?${query}`, whole);
    },

    /** Whoever knows these ids can cancel the appointment. */
    getAppointment: async (storeId: string, appointmentId: string) =>
      get<AppointmentAnswer>(`/${pathSegment(storeId)}/${pathSegment(appointmentId)}`, {
        ...whole,
        hasSecretAddress: true,
      }),

    bookAppointment(date: Date, groupId: string, interventionId: string, values: FieldValues) {
      // The form's values are flat, with keys such as "customer.email", and are nested here under
      // `customer`. The one intervention is sent as a list.
      const data = {
        interventionIds: [interventionId],
        date: formatDate(context, date, APPOINTMENT_API_DATE_FORMAT),
        groupId,
        comment: values.note,
        bonusCard: values["customer.bonusCard"],
        customer: {
          gender: values["customer.gender"],
          firstName: values["customer.firstname"],
          lastName: values["customer.lastname"],
          phone: values["customer.phone"],
          email: values["customer.email"],
        },
      };
      return api.post<BookedAppointment>("", { data, ...whole });
    },

    cancelAppointment(
      area: Partial<AppointmentArea>,
      store: Partial<AppointmentStore>,
      { id, customer, interventionId }: Partial<BookedAppointment>,
    ) {
      // The intervention that was booked wins over the area's own id: with `interventionId` "7"
      // and area id "3", the area is sent with id "7". Of the appointment, only id and customer go
      // along.
      const data = { area: { ...area, id: interventionId || area.id }, store, appointment: { id, customer } };
      return api.post("/cancel", { data });
    },

    getStores: ({ areaId = "", postalCode = "" }: StoreSearch) =>
      get<StoresAnswer>(`/stores?${objectToQuerystring({ areaId, postalCode })}`, whole),

    getAreas: (storeId = "") => get<AreasAnswer>(`/areas?${objectToQuerystring({ storeId })}`, whole),
  };
}
