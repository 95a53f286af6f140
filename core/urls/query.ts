import { safeDecode } from "./safeDecode";

/** Name to value; a name that stands without "=" has no value. */
export type Query = Record<string, string | undefined>;

/** Stands for the value of a name without one where values are decoded, so that tests on presence succeed. */
const PRESENT = "true";

/** Reads every name of a text; the part of an address before its "?" counts as a name too. */
export function parseQuery(text: string, decode: boolean): Query {
  const entries = Array.from(text.matchAll(/([^?=&]+)(?:=([^&]*))?/g), ([, name = "", value]) => {
    return [name, decode ? safeDecode(value ?? PRESENT) : value] as const;
  });
  return Object.fromEntries(entries);
}
