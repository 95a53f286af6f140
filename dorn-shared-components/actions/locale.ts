import { environment } from "@core/environment";
import { lookUpMessage, MOBILE_PREFIX } from "@core/locale/getMessage";
import type { Choice, FormData, Locale, LocaleData, MessageParameters } from "@core/locale/locale";
import { actionTypes } from "@shared/actionTypes";

interface ReceivedTexts {
  messages?: LocaleData["messages"];
  formData?: FormData;
  iso?: string;
}

/** Builds the text object from the back end's texts and form data. */
export function initLocale({ messages, formData = {}, iso = "de" }: ReceivedTexts) {
  const titles = Object.fromEntries((formData.titles ?? []).map(({ code, name }) => [code, name]));
  const locale = extendLocale({ messages, formData, titles, iso });
  return { type: actionTypes.SHARED_INIT_LOCALE, data: convertFormDataToMessages(formData, locale) };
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

/** Gives a text record its operations, which no serialised state can carry. */
export function extendLocale(data: LocaleData): Locale {
  const getMessage = (
    code: string,
    fallbackOrParameters?: string | MessageParameters | null,
    parameters?: MessageParameters,
  ) => lookUpMessage(data, code, fallbackOrParameters, parameters);
  const names = (list: NameList) => () => list.map(([code, name]) => String(getMessage(code, name)));

  return Object.assign(data, {
    getMessage: getMessage as Locale["getMessage"],
    getTitle: (code: string) => data.titles?.[code] || code,
    getMonthNames: names(monthNames),
    getMonthNamesShort: names(monthNamesShort),
    getDayNames: names(dayNames),
    getDayNamesShort: names(dayNamesShort),
  });
}

/** Adds the choice lists of the forms to the texts. */
export function convertFormDataToMessages(formData: FormData, locale: Locale): Locale {
  const pleaseChoose: Choice = [null, locale.getMessage("select.pleaseChoose")];
  const { countries, genders, phoneCountryCodes, titles } = formData;
  const lists: Record<string, Choice[] | undefined> = {
    countries: countries && [pleaseChoose, ...countries.map(({ isoCode, name }): Choice => [isoCode, name])],
    genders: genders?.map(({ id, jsonText }) => [id, jsonText]),
    phoneCountryCodes: phoneCountryCodes?.map(({ id, code }) => [id, code]),
    titles: titles && [pleaseChoose, ...titles.map(({ code, name }): Choice => [code, name])],
  };

  const prefix = environment().isMobile ? MOBILE_PREFIX : "";
  for (const [key, choices] of Object.entries(lists)) {
    if (!choices) continue;
    locale.messages ??= {};
    locale.messages[`${prefix}formdata.general.${key}.choices`] = choices;
  }
  return locale;
}
