import { type CountryCode, languageOf } from "@sandbox/data/countries";
import { writtenPrice } from "@sandbox/data/prices";

/** What a message says in the German-speaking countries and everywhere else. "{49 EUR}" becomes the local price. */
export interface Text {
  de: string;
  en: string;
}

export interface MailTexts {
  subject: Text;
  text: Text;
}

/** Message codes, without the "mobile." that the phone setting puts in front. */
export type Texts = Record<string, Text>;

export function textFor(country: CountryCode, { de, en }: Text): string {
  const german = country === "ch" ? de.replaceAll("ß", "ss") : de;
  const text = languageOf(country) === "de" ? german : en;
  return text.replace(/\{([\d.]+) EUR\}/g, (_amount, euros) => writtenPrice(country, Number(euros)));
}
