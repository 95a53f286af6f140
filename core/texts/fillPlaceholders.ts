/**
 * Puts each value into the places that a text marks with its number, "{0}" for the first. Values from outside
 * are escaped before, since texts hold markup.
 */
export function fillPlaceholders(
  text: string,
  values: readonly unknown[],
  missing: (placeholder: string) => string,
): string {
  return text.replace(/\{(\d+)\}/g, (placeholder, position: string) =>
    Number(position) < values.length ? String(values[Number(position)] ?? "") : missing(placeholder),
  );
}
