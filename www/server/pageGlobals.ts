import { AsyncLocalStorage } from "node:async_hooks";
import { version } from "../version";

type PageGlobals = Pick<typeof globalThis, "vokCore" | "reduxStore" | "fetch">;

const pages = new AsyncLocalStorage<PageGlobals>();
const outsidePages = newGlobals(fetch);

/**
 * The shop keeps store, history and flags in globals, and a thread loads many pages at once. Whatever `draw` sets
 * off, however late, sees the globals of its own page.
 */
export function withPageGlobals<Result>(pageFetch: typeof fetch, draw: () => Result): Result {
  return pages.run(newGlobals(pageFetch), draw);
}

/** The platform's own, which no page watches. */
export const plainFetch = outsidePages.fetch;

function newGlobals(pageFetch: typeof fetch): PageGlobals {
  const Env = { isNative: false, isSSR: true, isSSRClient: false, isMobile: true, isWeb: true };
  return { vokCore: { Env }, reduxStore: undefined, fetch: pageFetch };
}

// The shop's modules read the flags while they load, so this module comes before all of them.
for (const name of Object.keys(outsidePages)) {
  Object.defineProperty(globalThis, name, {
    configurable: true,
    get: () => Reflect.get(pages.getStore() ?? outsidePages, name),
    set: (value) => Reflect.set(pages.getStore() ?? outsidePages, name, value),
  });
}
globalThis.VERSION = version;
