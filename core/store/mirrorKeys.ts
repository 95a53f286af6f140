type Mirror<Name extends string> = { readonly [Key in Name]: Key };

/**
 * A record that maps every name to itself, so that a misspelt action name is a compiler error. Only the compiler
 * holds the list: no page has to load the names of screens that it never shows.
 */
export function mirrorKeys<Name extends string>(): Mirror<Name> {
  return new Proxy({} as Mirror<Name>, { get: (_record, name) => name });
}
