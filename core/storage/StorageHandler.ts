/*
 * Keeps values as texts in local storage, session storage or cookies, whichever `type` names when
 * a method is called. A key first gets its prefix, then goes to the cookie functions or to
 * `webStorage`. Reading runs the text through `readStoredText`, so a value comes back in the form
 * its text suggests, not in the type it was stored with. As `type` can change, a handler that is
 * shared must have its store chosen before each operation.
 */
import { environment } from "@core/environment";
import { getCookie, readCookieText, removeCookie, setCookie } from "./cookies";
import type { KeyValueStore, StorageOptions, StorageType } from "./types";
import { webStorage } from "./webStorage";

export const DEFAULT_PREFIX = "vok__";

export const TYPES: readonly StorageType[] = ["local", "session", "cookie"];

/** Keeps values under prefixed keys in one of the web view's three stores. */
export class StorageHandler implements KeyValueStore {
  type: StorageType = "local";
  readonly prefix: string;
  /**
   * Field values are set before the constructor's body runs, so the helpers take the handler
   * itself and look up its prefix only when called.
   */
  readonly utils = storageHandlerUtils(this);

  constructor(type?: string, prefix: string = DEFAULT_PREFIX) {
    this.prefix = prefix;
    if (type) this.setType(type);
    else this.applyDefaultStorageType();
  }

  get<Value = unknown>(
    key: string,
    defaultValue: Value | null = null,
    { omitPrefix }: StorageOptions = {},
  ): Value | null {
    const text = this.readText(this.utils.getPrefixedKey(key, omitPrefix));
    // The default stands in for a missing item only; a stored "null" is read as null and returned.
    return text === null ? defaultValue : (this.utils.json(text) as Value | null);
  }

  /** One record for each item of the store, the items of other scripts included. */
  getAll(): Record<string, unknown>[] {
    // Without cookies the text still splits into one empty piece, which the filter drops.
    if (this.type === "cookie") {
      return readCookieText()
        .split(";")
        .filter((piece) => piece.trim())
        .map((piece) => {
          const parts = piece.split("=");
          return { [(parts.at(0) ?? "").trim()]: this.utils.json((parts.at(-1) ?? "").trim()) };
        });
    }
    const store = webStorage(this.type);
    // Names come out as stored, so a prefixed one needs `omitPrefix` when it is passed back to
    // `get`.
    return store.keys().map((key) => ({ [key]: this.utils.json((store.getItem(key) ?? "").trim()) }));
  }

  has(key: string, { omitPrefix }: StorageOptions = {}): boolean {
    // Looks at the text before it is parsed, so a stored false or null counts as present.
    return this.readText(this.utils.getPrefixedKey(key, omitPrefix)) !== null;
  }

  set(key: string, value: unknown, { omitPrefix, expiration, secure }: StorageOptions = {}) {
    const storedKey = this.utils.getPrefixedKey(key, omitPrefix);
    // Texts go in without quotes, which is why "1010" comes back as a number. Undefined is stored
    // as "null".
    const text = typeof value === "string" ? value : JSON.stringify(value ?? null);
    if (this.type === "cookie") setCookie(storedKey, text, expiration, secure);
    else webStorage(this.type).setItem(storedKey, text);
  }

  remove(key: string, { omitPrefix }: StorageOptions = {}) {
    const storedKey = this.utils.getPrefixedKey(key, omitPrefix);
    if (this.type === "cookie") removeCookie(storedKey);
    else webStorage(this.type).removeItem(storedKey);
  }

  setType(type: string) {
    // Throws before the assignment, so a refused type leaves the current store in place.
    if (!this.utils.isValidType(type)) return this.utils.throwError(invalidType(type));
    this.type = type;
  }

  /** The store of this setting: the asked one in the phone app, cookies everywhere else. */
  applyDefaultStorageType(type: string = "local") {
    // Here the asked type is not even checked: an unknown name leads to cookies without a warning.
    if (!environment().isNative) {
      this.type = "cookie";
    } else if (this.utils.isValidType(type)) {
      this.type = type;
    } else {
      this.utils.showWarning(
        `${invalidType(type)}!\n${" ".repeat(20)}The type "local" will be used instead.`,
      );
      this.type = "local";
    }
  }

  private readText(storedKey: string): string | null {
    return this.type === "cookie" ? getCookie(storedKey) : webStorage(this.type).getItem(storedKey);
  }
}

function storageHandlerUtils(handler: { prefix: string }) {
  return {
    getPrefixedKey: (key: string, omitPrefix = false) =>
      omitPrefix || !environment().isMobile ? key : handler.prefix + key,
    isValidType: (type: string): type is StorageType => TYPES.some((known) => known === type),
    json: readStoredText,
    showWarning: (message: string) => console.warn(`StorageHandler: ${message}`),
    throwError: (message: string): never => {
      throw new Error(`StorageHandler: ${message}`);
    },
  };
}

/** A number counts only when it reads as it was written: long card numbers and "1.10" stay texts. */
function readStoredText(text: string): unknown {
  try {
    const value: unknown = JSON.parse(text);
    // "1010" prints as "1010" again and becomes a number; "1.10" parses to 1.1, prints as "1.1"
    // and so stays a text.
    return typeof value === "number" && String(value) !== text ? text : value;
  } catch {
    return text;
  }
}

const invalidType = (type: string) =>
  `Provided an invalid type! Possible values: ${TYPES.join(",")} ; Provided: ${type}`;
