/*
 * Turns an appointment into the texts that calendars expect, and those into an iCalendar file or a
 * link. `getAppointmentInformation` comes first; the generators only put its strings into place.
 * `generateIcs` wraps the text of `generateIcsFile`, so link and file hold the same event.
 */
import type { Locale } from "@core/locale/locale";
import type { AppointmentArea, AppointmentStore } from "@core/timendo/types";
import { safeEncodeAddress } from "@core/urls/safeEncode";
import { isEmpty } from "@core/values/isEmpty";
import { formatString } from "@shared/utils/common";
import { addMinutes } from "@shared/utils/dateTimeUtils";
import { objectToQuerystring } from "@shared/utils/queryStrings";
import { addressLine } from "../store/addressLine";

export interface Appointment {
  store: Partial<AppointmentStore>;
  area: Partial<AppointmentArea>;
  start?: Date;
}

/** An appointment as calendars take it; its times are those of UTC, as in 20200305T083000Z. */
export type AppointmentInformation = Record<"title" | "description" | "start" | "end" | "location", string>;

const GOOGLE_EVENT_EDITOR = "https://calendar.google.com/calendar/r/eventedit";

/**
 * Without `start` both times are empty, and without an address the location drops the store name
 * too. With a start but no length the end equals the start. The description comes from a message
 * keyed by the area's name, with the store name filled in for `{0}`.
 */
export function getAppointmentInformation(
  locale: Locale,
  { store, area, start }: Appointment,
): AppointmentInformation {
  return {
    title: area.name ?? "",
    description: formatString(locale.getMessage(`shared.timendo.event.${area.name}.description`), [
      store.name,
    ]),
    start: compactUtc(start),
    end: compactUtc(start && addMinutes(start, area.length ?? 0)),
    location: isEmpty(store.address) ? "" : `${store.name} ${addressLine(store.address)}`,
  };
}

/** `reminder` says how long before the start, as in "24H". */
export function generateIcsFile(info: AppointmentInformation, reminder: string): string {
  return [
    "BEGIN:VCALENDAR",
    "VERSION:2.0",
    "BEGIN:VEVENT",
    `DTSTART:${info.start}`,
    `DTEND:${info.end}`,
    `SUMMARY:${info.title}`,
    `DESCRIPTION:${info.description}`,
    `LOCATION:${info.location}`,
    "BEGIN:VALARM",
    "ACTION:DISPLAY",
    "DESCRIPTION:REMINDER",
    `TRIGGER:-PT${reminder}`,
    "END:VALARM",
    "END:VEVENT",
    "END:VCALENDAR",
  ].join("\n");
}

/** The file as a link. At a "#" the browser would end it. */
export function generateIcs(info: AppointmentInformation, reminder: string): string {
  const link = `data:text/calendar;charset=utf8,${generateIcsFile(info, reminder)}`;
  return safeEncodeAddress(link).replaceAll("#", "%23");
}

export function generateGoogleCalEvent({ title, description, start, end, location }: AppointmentInformation) {
  // Start and end share one parameter, joined by a slash, as in 20200304T233000Z/20200305T001500Z.
  const event = { text: title, dates: `${start}/${end}`, details: description, location };
  return `${GOOGLE_EVENT_EDITOR}?${objectToQuerystring({ ...event, trp: "false", sprop: "name:" })}`;
}

/**
 * Strips dashes, colons and the fraction from the ISO form: 2020-03-04T23:30:00.000Z becomes
 * 20200304T233000Z. An invalid date makes `toISOString` throw.
 */
const compactUtc = (date?: Date) => date?.toISOString().replace(/[-:]|\.\d+/g, "") ?? "";
