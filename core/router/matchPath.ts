import { isReadable } from "@core/urls/isReadable";
import { type Key, pathToRegexp } from "path-to-regexp";

export interface PathPattern {
  path: string;
  /** The whole path must match, not only its beginning. */
  exact?: boolean;
  /** A trailing "/" counts. */
  strict?: boolean;
}

export interface RouteMatch {
  /** By name, or by position for unnamed groups; without the optional ones that are not there. */
  params: Record<string, string>;
  /** The matched beginning of the path. */
  url: string;
  path: string;
  isExact: boolean;
}

interface CompiledPattern {
  expression: RegExp;
  keys: Key[];
}

const compiledPatterns = new Map<string, CompiledPattern>();

export function matchPath(pathname: string, pattern: PathPattern): RouteMatch | null {
  const { expression, keys } = compiled(pattern);
  const path = isReadable(pathname) ? pathname : UNREADABLE;
  const found = expression.exec(path);
  if (!found) return null;

  const [url, ...values] = found;
  const isExact = url === path;
  if (pattern.exact && !isExact) return null;

  const given = keys.flatMap(({ name }, index) => {
    const value = values[index];
    return value === undefined ? [] : [[name, value] as const];
  });
  return { params: Object.fromEntries(given), url: url || "/", path: pattern.path, isExact };
}

function compiled({ path, exact = false, strict = false }: PathPattern): CompiledPattern {
  const id = `${exact} ${strict} ${path}`;
  const known = compiledPatterns.get(id);
  if (known) return known;

  const keys: Key[] = [];
  const expression = pathToRegexp(withWildcards(path), keys, { end: exact, strict });
  const pattern = { expression, keys };
  compiledPatterns.set(id, pattern);
  return pattern;
}

/** A "*" that stands for the rest of the path, not one inside a group. */
const withWildcards = (path: string) => path.replace(/(^|\/)\*/g, "$1(.*)");

/** What a malformed address matches as: no screen has this path, so the not-found screen takes it. */
const UNREADABLE = "/%";
