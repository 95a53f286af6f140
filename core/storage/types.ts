export interface StorageOptions {
  /** Use the key as it stands, without the mobile setting's prefix. */
  omitPrefix?: boolean;
  /** Cookies only; without it a cookie lives as long as the browser. */
  expiration?: Date;
  /** For a cookie with a secret: on https it travels only encrypted, and not with the requests of other sites. */
  secure?: boolean;
}

export interface KeyValueStore {
  get<Value = unknown>(key: string, defaultValue?: Value | null, options?: StorageOptions): Value | null;
  getAll(): Record<string, unknown>[];
  has(key: string, options?: StorageOptions): boolean;
  set(key: string, value: unknown, options?: StorageOptions): void;
  remove(key: string, options?: StorageOptions): void;
}

export type StorageType = "local" | "session" | "cookie";

/**
 * What the shop keeps on the device. Each switcher sets the store of one shared instance and returns it, so
 * write switcher and operation as one chain: `storage.local().get("postalCode")`.
 */
export interface DeviceStorage {
  default(type?: StorageType): KeyValueStore;
  local(): KeyValueStore;
  session(): KeyValueStore;
  cookie(): KeyValueStore;
}
