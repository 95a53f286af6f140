import type { ServerError } from "@core/transport/types";
import type { FieldMark } from "./fieldState";

export interface MappedErrors {
  marks: Record<string, FieldMark & { error: { value: string } }>;
  /** Entries for no field of the form, without their field. */
  unmatched: ServerError[];
}

/** Puts the back end's errors on the fields that they name; a later entry for a field wins. */
export function mapServerErrors(
  errors: readonly ServerError[],
  hasField: (name: string | undefined) => boolean,
): MappedErrors {
  const mapped: MappedErrors = { marks: {}, unmatched: [] };
  for (const { field, ...error } of errors) {
    if (field === undefined || !hasField(field)) {
      mapped.unmatched.push(error);
      continue;
    }
    const value = (error.message ?? "").replace(/<br\/?>/g, " ");
    if (value.trim()) mapped.marks[field] = { error: { value }, touched: true };
  }
  return mapped;
}
