/** Stored value and shown label of a choice; null stands for "nothing chosen yet". */
export type Choice = [value: string | null, label: string];

export type MessageParameters = Record<string, unknown>;

export interface FormData {
  countries?: { isoCode: string; name: string }[];
  genders?: { id: string; jsonText: string }[];
  phoneCountryCodes?: { id: string; code: string }[];
  titles?: { code: string; name: string }[];
}

/** A message text, or the choice list that was made from the form data. */
export type Message = string | null | Choice[];

export type ChoiceListCode = `${string}formdata.general.${string}.choices`;

export interface GetMessage {
  (code: ChoiceListCode, fallback?: null): Choice[] | string | null;
  (code: string, parameters: MessageParameters): string;
  (code: string, fallback: null, parameters?: undefined): string | null;
  (code: string, fallback: string | null | undefined, parameters: MessageParameters): string;
  (code: string, fallback?: string): string;
}

/** The text object of state and context. */
export interface Locale {
  messages?: Record<string, Message>;
  formData?: FormData;
  titles?: Record<string, string>;
  iso?: string;
  getMessage: GetMessage;
  /** The name of a title code, or the code itself. */
  getTitle(code: string): string;
  getMonthNames(): string[];
  getMonthNamesShort(): string[];
  getDayNames(): string[];
  getDayNamesShort(): string[];
}

/** The part of the text object that can be sent from server to browser. */
export type LocaleData = Pick<Locale, "messages" | "formData" | "titles" | "iso">;
