import { environment } from "@core/environment";
import {
  createBrowserHistory,
  createHashHistory,
  createMemoryHistory,
  createPath,
  type History,
  type Location,
  type Path,
  parsePath,
  type To,
} from "history";

/** The history of the current setting; on the server it stands still at the requested address. */
export function createHistory(requestedAddress = "/"): History {
  const { isSSR, isNative } = environment();
  if (isSSR) return withReadableLocations(createMemoryHistory({ initialEntries: [requestedAddress] }));
  return withReadableLocations(isNative ? hashHistory() : createBrowserHistory());
}

/** For the address of each link the library would search the whole page for a <base>, which the app doesn't have. */
function hashHistory(): History {
  const history = createHashHistory();
  history.createHref = (to) => `#${typeof to === "string" ? to : createPath(to)}`;
  return history;
}

/**
 * Browsers hand out a path percent-encoded, also when it was pushed in plain letters. The shop compares paths,
 * so every location shows them in one form: one "/" in front ("#p/123" is a valid address) and plain letters.
 */
function withReadableLocations(history: History): History {
  let original: Location | undefined;
  let readable = history.location;
  const currentLocation = () => {
    if (history.location !== original) {
      original = history.location;
      readable = { ...original, pathname: readablePath(original.pathname) };
    }
    return readable;
  };

  return {
    get action() {
      return history.action;
    },
    get location() {
      return currentLocation();
    },
    listen: (listener) => history.listen(({ action }) => listener({ action, location: currentLocation() })),
    createHref: (to) => history.createHref(withinShop(to)),
    push: (to, state) => history.push(withinShop(to), state),
    replace: (to, state) => history.replace(withinShop(to), state),
    go: history.go,
    back: history.back,
    forward: history.forward,
    block: history.block,
  };
}

/**
 * What is pushed is a path, whatever it looks like: a browser that can't push an address loads it instead, and
 * one that begins with "javascript:" would run.
 */
function withinShop(to: To): Partial<Path> {
  const path = typeof to === "string" ? parsePath(to) : to;
  return path.pathname ? { ...path, pathname: rooted(path.pathname) } : path;
}

const rooted = (path: string) => path.replace(/^[\\/\t\n\r]*/, "/");

/** An encoded "%" stays encoded, so the path can be pushed and read again; a malformed path stays as it is. */
export function readablePath(path: string): string {
  const ownPath = rooted(path);
  try {
    return decodeURI(ownPath.replaceAll("%25", "%2525"));
  } catch {
    return ownPath;
  }
}
