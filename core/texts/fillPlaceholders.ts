/**
 * Puts each value into the places that a text marks with its number, "{0}" for the first. A text that is
 * shown as markup takes `fillMarkup`.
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
