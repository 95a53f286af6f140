/*
 * Lists advice areas and stores, offers free times, and books, shows and cancels appointments. Ids
 * from the request are resolved to a store and an area, which together make the `Adviser` that the
 * diary works with. Bookings live in the shop's map under random ids: booking adds one after
 * asking `freeStarts`, cancelling deletes it, and the diary's next answer follows from that. Ids
 * that fit nothing end in a `Refusal`, except in the search for stores, which then answers with an
 * empty list.
 */
import { randomUUID } from "node:crypto";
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
import { type AdviceArea, adviceAreas } from "@sandbox/data/adviceAreas";
import { findPlace } from "@sandbox/data/places";
import { type Store, storesOf } from "@sandbox/data/stores";
import { appointmentMails, appointmentRefusals, expertAdvice } from "@sandbox/texts/appointments";
import { refusals } from "@sandbox/texts/refusals";
import { type MailTexts, textFor } from "@sandbox/texts/text";
import { type Adviser, type Booking, bookingsOf, freeStarts, readClock, writeClock } from "./adviserDiary";
import { record } from "./bodies";
import { type Call, type Family, text } from "./endpoints";
import { Refusal } from "./failures";
import { type FieldError, isEmail, refuseBySubject, textsOf } from "./fieldChecks";
import { mailTo } from "./mail";
import { storesNear } from "./storeRecord";

/** The appointment service, as the back end passes it through. */
export const appointments: Family = ({ v3 }) => {
  v3.get<AreasAnswer>("/appointments/areas", (call) => {
    // Without a store the areas are not narrowed down; an id that fits no store is refused, not
    // ignored.
    const store = call.query.storeId ? storeOf(call, call.query.storeId) : undefined;
    const areas = adviceAreas.filter((area) => !store || advises(store, area));
    return { areas: areas.map((area) => areaRecord(call, area)) };
  });

  v3.get<StoresAnswer>("/appointments/stores", ({ country, query: { areaId, postalCode } }) => {
    // This search knows an area by its `externId`, while `areaOf` goes by `id`.
    const area = adviceAreas.find(({ externId }) => externId === areaId);
    const place = postalCode ? findPlace(country, postalCode) : undefined;
    // An unknown postal code has to stop here: with `place` undefined, the next step would list
    // the stores of the whole country, as it does when no code was sent.
    if (!area || (postalCode && !place)) return { pointOfServices: [] };
    const stores = (place ? storesNear(country, place) : storesOf(country)).filter((store) =>
      advises(store, area),
    );
    return { pointOfServices: stores.map((store) => storeRecord(store, area)) };
  });

  v3.get<HeaderInformation>("/appointments/information", (call) => {
    const { storeId, areaId } = call.query;
    const store = storeId ? storeOf(call, storeId) : undefined;
    // With a store the area may also go by the store's id for it, and the store must advise on it;
    // without one only the area's own id will do.
    const area = areaId ? areaOf(areaId, store) : undefined;
    return {
      storeInformation: store && storeRecord(store, area),
      areaInformation: area && areaRecord(call, area),
    };
  });

  v3.get<TimeSlotsAnswer>("/appointments/availableTimeslots", (call) => {
    const { storeId = "", areaId = "", start = "", end = "" } = call.query;
    // Both ends of the window are included. A missing end reads as NaN, which fails the
    // comparison, so the list comes back empty.
    const starts = freeStarts(call.shop, adviserOf(call, storeId, areaId)).filter(
      (time) => time >= readClock(start) && time <= readClock(end),
    );
    return { availableTimeslots: starts.map((time) => ({ start: writeClock(time) })) };
  });

  v3.post<BookedAppointment>("/appointments", (call) => {
    const { groupId, interventionIds, date } = call.body;
    // `flat` accepts a single id as well as a list, and the first one counts: "11" and ["11",
    // "12"] both give "11".
    const adviser = adviserOf(call, text(groupId), text([interventionIds].flat()[0]));
    const customer = textsOf(record(call.body.customer), [
      "gender",
      "firstName",
      "lastName",
      "phone",
      "email",
    ]);
    refuseBySubject(customerErrors(customer));
    const start = readClock(text(date));
    // The free times are worked out anew, so a time taken since the client's last look is refused,
    // as is a text that names no time. In an area of 60 minutes a booking at 10:00 blocks 10:30
    // but leaves 11:00. No await comes between this check and the `set` below, so no other call
    // can take the time in between.
    if (!freeStarts(call.shop, adviser).includes(start)) {
      throw new Refusal([{ message: appointmentRefusals.timeTaken }]);
    }

    const booking = { ...adviser, id: randomUUID(), start, customer };
    bookingsOf(call.shop).set(booking.id, booking);
    mailAbout(call, booking, appointmentMails.booked, text(call.body.comment));
    return { id: booking.id, start: writeClock(start), customer, interventionId: interventionIdOf(adviser) };
  });

  v3.get<AppointmentAnswer>("/appointments/:storeId/:appointmentId", (call) => {
    const { id, start, customer, store, area } = bookingOf(
      call,
      call.params.storeId,
      call.params.appointmentId,
    );
    return {
      appointmentId: id,
      start: writeClock(start),
      customer,
      storeInformation: storeRecord(store, area),
      areaInformation: areaRecord(call, area),
    };
  });

  v3.post("/appointments/cancel", (call) => {
    // Both ids must fit before anything is deleted. The booking at hand outlives its entry in the
    // map, and the mail is written from it.
    const booking = bookingOf(call, record(call.body.store).timendoGroupId, record(call.body.appointment).id);
    bookingsOf(call.shop).delete(booking.id);
    mailAbout(call, booking, appointmentMails.cancelled);
  });
};

/**
 * `in` asks whether the department is listed at all, whatever its value. A store without an
 * `appointmentGroup` takes no part in the service.
 */
const advises = (store: Store, area: AdviceArea) =>
  store.appointmentGroup !== undefined && area.department in store.departments;

/**
 * Group "501" and area "11" give "50111".
 */
const interventionIdOf = ({ store, area }: Adviser) => `${store.appointmentGroup}${area.id}`;

/**
 * Searches the stores of the call's country, so a group of another country is refused like an
 * unknown one.
 */
function storeOf({ country }: Call, groupId: string): Store {
  const store = storesOf(country).find(({ appointmentGroup }) => appointmentGroup === groupId);
  if (!store) throw new Refusal([{ message: appointmentRefusals.notOffered }]);
  return store;
}

/** By its own id, or by the store's for it. */
function areaOf(id: string, store?: Store): AdviceArea {
  // "11" fits with or without a store, "50111" only together with store 501, whose group is part
  // of it.
  const area = adviceAreas.find(
    (area) => id === area.id || (store && id === interventionIdOf({ store, area })),
  );
  if (!area || (store && !advises(store, area)))
    throw new Refusal([{ message: appointmentRefusals.notOffered }]);
  return area;
}

function adviserOf(call: Call, groupId: string, areaId: string): Adviser {
  // The store comes first, because `areaOf` needs it to read the combined id and to check that it
  // advises on the area.
  const store = storeOf(call, groupId);
  return { store, area: areaOf(areaId, store) };
}

function bookingOf({ shop }: Call, groupId: unknown, id: unknown): Booking {
  const booking = bookingsOf(shop).get(text(id));
  // The id alone does not open a booking: the group must be that of its store. The comparison is
  // strict, so the number 501 does not match "501". Either mismatch gets the same message.
  if (booking && booking.store.appointmentGroup === groupId) return booking;
  throw new Refusal([{ message: appointmentRefusals.unknownAppointment }]);
}

function customerErrors(customer: Partial<Record<string, string>>): FieldError[] {
  // Missing fields are reported together, under lower-case names: `firstName` becomes
  // "customer.firstname". The gender may be left out.
  const missing = ["firstName", "lastName", "phone"]
    .filter((name) => !customer[name])
    .map((name) => ({ field: `customer.${name.toLowerCase()}`, message: refusals.fieldMissing }));
  const email = { field: "customer.email", message: appointmentRefusals.email };
  return isEmail(customer.email ?? "") ? missing : [...missing, email];
}

function areaRecord(
  { country }: Call,
  { id, externId, name, room, minutes, picture }: AdviceArea,
): AppointmentArea {
  return {
    id,
    externId,
    name: textFor(country, name),
    publicName: `${textFor(country, expertAdvice)} ${textFor(country, room)}`,
    length: minutes,
    thumbnail: picture,
  };
}

function storeRecord(store: Store, area?: AdviceArea): AppointmentStore {
  const { name, street, streetNumber, postalCode, town } = store;
  // Without an area there is no intervention id, since it is made from both; a store without a
  // group gets an empty group id.
  return {
    timendoGroupId: store.appointmentGroup ?? "",
    timendoInterventionId: area && interventionIdOf({ store, area }),
    name,
    address: { streetname: street, streetnumber: streetNumber, postalCode, town },
    // The wizard lets the lines run on.
    openingHoursText: textFor(store.country, store.hours).replaceAll("<br", ",<br"),
  };
}

/** Only the phone app draws the wizard, so the link leads there. */
function mailAbout(call: Call, { id, start, customer, store, area }: Booking, mail: MailTexts, note = "") {
  // Splitting at whatever is not a digit turns "2030-05-07T10:30:00+0000" into its parts, of which
  // the first five are used: the mail says "07.05.2030, 10:30".
  const [year, month, day, hours, minutes] = writeClock(start).split(/\D/);
  const what = `${textFor(call.country, area.name)}, ${store.name}`;
  // The link carries group and id, the pair that `bookingOf` compares before a cancellation.
  const link = `${call.origin}/app/#/timendo/cancel/${store.appointmentGroup}/${id}`;
  mailTo(
    call,
    customer.email ?? "",
    mail,
    what,
    `${day}.${month}.${year}, ${hours}:${minutes}`,
    note || "–",
    link,
  );
}
