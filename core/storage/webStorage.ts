import { environment } from "@core/environment";

/** A browser store that never throws. */
export interface WebStorage {
  keys(): string[];
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
}

export type WebStorageType = "local" | "session";

/** What the browser would not take, for as long as the page lives. */
const refused: Record<WebStorageType, Map<string, string>> = { local: new Map(), session: new Map() };

/**
 * The browser's own store. Where it is blocked or full the page keeps the texts itself, so that the shop goes
 * on. The server keeps nothing: what one visitor stores must not reach the next.
 */
export function webStorage(type: WebStorageType): WebStorage {
  const { isSSR } = environment();
  const memory = isSSR ? new Map<string, string>() : refused[type];
  const store = isSSR ? null : openStore(type);

  return {
    keys: () => [...new Set([...namesOf(store), ...memory.keys()])],
    getItem: (key) => memory.get(key) ?? store?.getItem(key) ?? null,
    setItem(key, text) {
      memory.delete(key);
      try {
        if (store) store.setItem(key, text);
        else memory.set(key, text);
      } catch (error) {
        // The value stays out of the console: it may be a card number.
        console.warn(
          `StorageHandler: Error saving ${key}. Probably your storage is full. \n Error: ${String(error)}`,
        );
        store?.removeItem(key);
        memory.set(key, text);
      }
    },
    removeItem(key) {
      memory.delete(key);
      store?.removeItem(key);
    },
  };
}

function openStore(type: WebStorageType): Storage | null {
  try {
    const store = type === "local" ? window.localStorage : window.sessionStorage;
    // Some browsers hand out a blocked store and refuse only its use.
    store?.getItem("");
    return store;
  } catch {
    return null;
  }
}

function namesOf(store: Storage | null): string[] {
  return Array.from({ length: store?.length ?? 0 }, (_, index) => store?.key(index) ?? "");
}
