import { parseDate } from "@core/dates/parseDate";
import { type CountryCode, countryConfiguration } from "@sandbox/data/countries";
import { refusals } from "@sandbox/texts/refusals";
import type { Text } from "@sandbox/texts/text";
import { record } from "./bodies";
import { text } from "./endpoints";
import { Refusal } from "./failures";

export interface FieldError {
  field: string;
  message: Text;
}

type Values = Record<string, unknown>;

/** Refuses the request when anything is wrong with it. */
export function refuse(errors: FieldError[]) {
  if (errors.length > 0) throw new Refusal(errors);
}

/** The same for the newest interface, which has another word for the field. */
export function refuseBySubject(errors: FieldError[]) {
  if (errors.length === 0) return;
  throw new Refusal(
    errors.map(({ field, message }) => ({ type: "ValidationError", subject: field, message })),
  );
}

/** Stricter than the forms, so that a refusal can be seen. */
export const isEmail = (email: string) => /^\S+@\S+\.\S+$/.test(email);

export function passwordErrors(values: Values, repetition?: string): FieldError[] {
  if (text(values.password).length < 8) return [{ field: "password", message: refusals.passwordShort }];
  const differs = repetition && values[repetition] !== values.password;
  return differs ? [{ field: repetition, message: refusals.passwordsDiffer }] : [];
}

/** A postal code of nothing but nines exists nowhere. */
export function addressErrors(address: Values): FieldError[] {
  const missing = ["firstname", "lastname", "street", "postalcode", "town"]
    .filter((field) => !text(address[field]).trim())
    .map((field) => ({ field, message: refusals.fieldMissing }));
  const isNowhere = /^9[9 ]+$/.test(text(address.postalcode));
  return isNowhere ? [...missing, { field: "postalcode", message: refusals.postalCodeUnknown }] : missing;
}

/** The named members of a body, as texts; those that it lacks stay out. */
export function textsOf<Name extends string>(values: Values, names: Name[]): Partial<Record<Name, string>> {
  const texts: Partial<Record<Name, string>> = {};
  for (const name of names) if (name in values) texts[name] = text(values[name]).trim();
  return texts;
}

export function taxNumbersOf({ salesTaxNumbers }: Values) {
  return (Array.isArray(salesTaxNumbers) ? salesTaxNumbers.map(record) : [])
    .map(({ type, number }) => ({ type: text(type), number: text(number) }))
    .filter(({ number }) => number);
}

export function birthdayOf(country: CountryCode, { dateOfBirth }: Values): Date | undefined {
  const pattern = countryConfiguration(country).configuration.dateFormat.toUpperCase();
  return parseDate(text(dateOfBirth), pattern) ?? undefined;
}
