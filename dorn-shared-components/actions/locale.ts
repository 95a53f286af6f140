/*
 * Turns the back end's texts and form data into the locale that the store receives. initLocale
 * extends the raw texts first, because the choice lists need the finished locale's getMessage for
 * their first entry. The lists are then written into that same locale's messages.
 */
import { environment } from "@core/environment";
import { extendLocale } from "@core/locale/extendLocale";
import { MOBILE_PREFIX } from "@core/locale/getMessage";
import type { Choice, FormData, Locale, LocaleData } from "@core/locale/locale";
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

/** Adds the choice lists of the forms to the texts. */
export function convertFormDataToMessages(formData: FormData, locale: Locale): Locale {
  // The null value stands for no choice. Only countries and titles get this entry, so an empty
  // list of countries still offers one line.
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
    // A list that was not delivered leaves its key alone, whereas an empty one is written. Titles,
    // for example, end up under "formdata.general.titles.choices", behind the mobile prefix on
    // mobile.
    if (!choices) continue;
    locale.messages ??= {};
    locale.messages[`${prefix}formdata.general.${key}.choices`] = choices;
  }
  return locale;
}
