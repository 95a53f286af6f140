/** Parsed JSON without its nulls, at any depth: the types of answers know a value only as there or absent. */
export function withoutNulls(value: unknown): unknown {
  // Most parts of an answer have none, and looking is much cheaper than copying.
  if (!hasNull(value)) return value;
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls);
  if (!value) return undefined;
  const present = Object.entries(value).filter(([, field]) => field !== null);
  return Object.fromEntries(present.map(([name, field]) => [name, withoutNulls(field)]));
}

const hasNull = (value: unknown): boolean =>
  typeof value === "object" && (value === null || Object.values(value).some(hasNull));
