import { type CountryCode, languageOf } from "@sandbox/data/countries";

/** What a message says in the German-speaking countries and everywhere else. */
export interface Text {
  de: string;
  en: string;
}

/** Message codes, without the "mobile." that the phone setting puts in front. */
export type Texts = Record<string, Text>;

export function textFor(country: CountryCode, { de, en }: Text): string {
  if (languageOf(country) !== "de") return en;
  return country === "ch" ? de.replaceAll("ß", "ss") : de;
}
