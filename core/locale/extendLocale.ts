/*
 * Turns a plain text record into a locale by adding the lookups to that same object. The month and
 * day lists pair a message code with a German name, which is the fallback where the record's
 * messages lack the code. Without any `messages` the lookup gives "", so the names are then empty,
 * not German.
 */
import { messagesOf } from "./getMessage";
import type { Locale, LocaleData } from "./locale";

/** Gives a text record its operations, which no serialised state can carry. */
export function extendLocale(data: LocaleData): Locale {
  const getMessage = messagesOf(data);
  // Looks the names up at each call, so messages that join the record later still count.
  const names = (list: NameList) => () => list.map(([code, name]) => getMessage(code, name));

  // Writes into `data` and returns it: the caller's record and the locale are one object.
  return Object.assign(data, {
    getMessage,
    getTitle: (code: string) => data.titles?.[code] || code,
    getMonthNames: names(monthNames),
    getMonthNamesShort: names(monthNamesShort),
    getDayNames: names(dayNames),
    getDayNamesShort: names(dayNamesShort),
  });
}

type NameList = readonly (readonly [code: string, germanName: string])[];

const monthNames: NameList = [
  ["shared.monthName.jan", "Januar"],
  ["shared.monthName.feb", "Februar"],
  ["shared.monthName.mar", "März"],
  ["shared.monthName.apr", "April"],
  ["shared.monthName.mai", "Mai"],
  ["shared.monthName.jun", "Juni"],
  ["shared.monthName.jul", "Juli"],
  ["shared.monthName.aug", "August"],
  ["shared.monthName.sep", "September"],
  ["shared.monthName.okt", "Oktober"],
  ["shared.monthName.nov", "November"],
  ["shared.monthName.dez", "Dezember"],
];

/**
 * Unlike the "shared" codes above, these take the prefix in the mobile setting: "datePicker.jan"
 * is looked up as "mobile.datePicker.jan".
 */
const monthNamesShort: NameList = [
  ["datePicker.jan", "Jan"],
  ["datePicker.feb", "Febr"],
  ["datePicker.mar", "März"],
  ["datePicker.apr", "Apr"],
  ["datePicker.mai", "Mai"],
  ["datePicker.jun", "Juni"],
  ["datePicker.jul", "Juli"],
  ["datePicker.aug", "Aug"],
  ["datePicker.sep", "Sept"],
  ["datePicker.okt", "Okt"],
  ["datePicker.nov", "Nov"],
  ["datePicker.dez", "Dez"],
];

/**
 * Sunday comes first, as in `Date.getDay()`: 0 is Sunday, 6 is Saturday.
 */
const dayNames: NameList = [
  ["datePicker.sunday", "Sonntag"],
  ["datePicker.monday", "Montag"],
  ["datePicker.tuesday", "Dienstag"],
  ["datePicker.wednesday", "Mittwoch"],
  ["datePicker.thursday", "Donnerstag"],
  ["datePicker.friday", "Freitag"],
  ["datePicker.saturday", "Samstag"],
];

const dayNamesShort: NameList = [
  ["datePicker.sun", "So"],
  ["datePicker.mon", "Mo"],
  ["datePicker.tue", "Di"],
  ["datePicker.wed", "Mi"],
  ["datePicker.thur", "Do"],
  ["datePicker.fri", "Fr"],
  ["datePicker.sat", "Sa"],
];
