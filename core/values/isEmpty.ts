/** Whether a record, list or text is missing or holds nothing. */
export function isEmpty(value: unknown): boolean {
  return Object.keys(value ?? {}).length === 0;
}
