/** What a message says in the German-speaking countries and everywhere else. */
export interface Text {
  de: string;
  en: string;
}

/** Message codes, without the "mobile." that the phone setting puts in front. */
export type Texts = Record<string, Text>;
