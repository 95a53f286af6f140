import type { FieldValues } from "./fieldState";

/** Form values outlive their form in the store, which every script of the page can read. */
export function withoutPasswords(values: FieldValues): FieldValues {
  return Object.fromEntries(Object.entries(values).filter(([name]) => !/password/i.test(name)));
}
