import { valueAt } from "@core/values/valueAt";

/** A message code after a failed rule, or the back end's own text. */
export type FieldError = string | { value: string } | null;

/** What a change event tells; a date or a star rating changes without one. */
export interface FieldEvent {
  target?: EventTarget | null;
  preventDefault?(): void;
}

/** One field as the form's view and the field components see it. */
export interface FieldState {
  name: string;
  value: unknown;
  /** Shown only while the field is touched. */
  error: FieldError;
  touched: boolean;
  clear(): void;
  onBlur(event?: FieldEvent): void;
  onChange(event?: FieldEvent | null, value?: unknown): void;
}

export type Fields<Name extends string = string> = Record<Name, FieldState>;
/** What a form keeps, and hands to its view. */
export interface FormState<Name extends string = string> {
  formName: string;
  fields: Fields<Name>;
}

export type FieldValues = Record<string, unknown>;

/** Marks that a failed validation or the back end puts on a field. */
export interface FieldMark {
  error: FieldError;
  touched: true;
}

export function readValues(fields: Fields): FieldValues {
  return Object.fromEntries(Object.values(fields).map(({ name, value }) => [name, value]));
}

/** The data's member named like the field; a name with dots reads a nested member. */
export function valueFor(data: FieldValues | null | undefined, name: string): unknown {
  if (!data) return undefined;
  return Object.hasOwn(data, name) ? data[name] : valueAt(data, name);
}

export function targetOf(event: FieldEvent | null | undefined): { type?: string; value?: unknown } {
  const target = event?.target;
  if (!target) return {};
  return { type: Reflect.get(target, "type"), value: Reflect.get(target, "value") };
}

export const shownError = ({ error, touched }: Pick<FieldState, "error" | "touched">): FieldError =>
  touched ? error : null;
