/** A record that maps every name to itself, so that a misspelt action name is a compiler error. */
export function mirrorKeys<const Name extends string>(
  names: readonly Name[],
): { readonly [Key in Name]: Key } {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };
}
