import { environment } from "@core/environment";

/** What the shop uses of the browser's own stores. */
export type WebStorage = Pick<Storage, "length" | "key" | "getItem" | "setItem" | "removeItem">;

export type WebStorageType = "local" | "session";

const standIns: Record<WebStorageType, WebStorage> = { local: memoryStorage(), session: memoryStorage() };

/**
 * The browser's store, or one that lasts as long as the page where the browser blocks its own. On the server
 * every call gets a new one: nothing of one visitor may reach the next.
 */
export function webStorage(type: WebStorageType): WebStorage {
  if (environment().isSSR) return memoryStorage();
  try {
    const storage: WebStorage | null = type === "local" ? window.localStorage : window.sessionStorage;
    // Some browsers hand out a blocked store and refuse only its use.
    storage?.getItem("");
    return storage ?? standIns[type];
  } catch {
    return standIns[type];
  }
}

function memoryStorage(): WebStorage {
  const texts = new Map<string, string>();
  return {
    get length() {
      return texts.size;
    },
    key: (index) => [...texts.keys()][index] ?? null,
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => {
      texts.set(key, text);
    },
    removeItem: (key) => {
      texts.delete(key);
    },
  };
}
