/*
 * Checks the calendar texts and links by reading them back with an iCalendar parser and the
 * platform's `URL`. The first two cases share one appointment whose texts hold characters that
 * links treat specially; the third starts from an almost empty one.
 */
import { extendLocale } from "@core/locale/extendLocale";
import ICAL from "ical.js";
import { expect, it } from "vitest";
import { generateGoogleCalEvent, generateIcs, getAppointmentInformation } from "./calendarEvent";

/**
 * The bare `%` would make `decodeURIComponent` throw below if the link had not encoded it.
 */
const locale = extendLocale({
  messages: { "shared.timendo.event.Küche.description": "Planung in {0}; 100% kostenlos, versprochen" },
});
const address = { streetname: "Am Tor #3", streetnumber: null, postalCode: "8010", town: "Graz" };
/**
 * 00:30 at +01:00 is 23:30 UTC on the day before, and 45 minutes later it is 00:15 UTC on the 5th,
 * so the expected times span midnight.
 */
const start = new Date("2020-03-05T00:30:00+01:00");
const info = getAppointmentInformation(locale, {
  store: { name: "Graz Süd", address },
  area: { name: "Küche", length: 45 },
  start,
});

it("gives a link whose file a calendar reads whole", () => {
  // `pathname` ends at an unencoded `#`, so the street name would cut the file short.
  const link = new URL(generateIcs(info, "24H"));
  const file = decodeURIComponent(link.pathname.replace("text/calendar;charset=utf8,", ""));
  const entry = ICAL.Component.fromString(file).getFirstSubcomponent("vevent");
  const event = new ICAL.Event(entry ?? undefined);

  expect([event.summary, event.description, event.location]).toEqual([
    "Küche",
    "Planung in Graz Süd; 100% kostenlos, versprochen",
    "Graz Süd Am Tor #3, 8010 Graz",
  ]);
  expect(event.startDate.toUnixTime() * 1000).toBe(start.getTime());
  expect(event.duration.toSeconds()).toBe(45 * 60);
  expect(String(entry?.getFirstSubcomponent("valarm")?.getFirstPropertyValue("trigger"))).toBe("-PT24H");
});

it("fills the event page of a web calendar", () => {
  expect([...new URL(generateGoogleCalEvent(info)).searchParams]).toEqual([
    ["text", "Küche"],
    ["dates", "20200304T233000Z/20200305T001500Z"],
    ["details", info.description],
    ["location", info.location],
    ["trp", "false"],
    ["sprop", "name:"],
  ]);
});

it("leaves empty what it does not know", () => {
  const unknown = getAppointmentInformation(locale, { store: { name: "Graz", address: {} }, area: {} });
  expect(unknown).toMatchObject({ title: "", start: "", end: "", location: "" });
});
