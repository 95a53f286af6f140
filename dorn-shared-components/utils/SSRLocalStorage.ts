import type { Config } from "@core/configuration/configuration";

export const OauthToken = "OauthToken";
export const OauthAnonymousToken = "OauthAnonymousToken";
/** The user name of the customer whose token and other data are kept. */
export const OauthTokenOwner = "OauthTokenOwner";

/** A token belongs to one base site of one back end, and is shown to no other. */
export const tokenOwner = (config: Config) => `${config.get("baseSite")} ${config.get("baseUrl")}`;

/** The token records of the server process, one store for each owner. */
const ssrLocalStorage: Record<string, Record<string, string>> = {};

/**
 * Stands in for the local storage while a server renders. All visitors share it, so a customer's own token
 * is never kept: only the anonymous one is.
 */
export class SSRLocalStorage {
  store: Record<string, string>;

  constructor(config: Config) {
    if (!config.get("baseSite")) throw new Error("Base site not defined in SSR mode");
    const owner = tokenOwner(config);
    ssrLocalStorage[owner] ??= {};
    this.store = ssrLocalStorage[owner];
  }

  checkKey(key: string): void {
    if (![OauthToken, OauthTokenOwner, OauthAnonymousToken].includes(key)) {
      throw new Error(`SSRLocalStorage used for disallowed key: ${key}`);
    }
  }

  getItem(key: string): string | null {
    this.checkKey(key);
    return this.store[key] ?? null;
  }

  setItem(key: string, value: unknown): void {
    this.checkKey(key);
    if (key === OauthAnonymousToken) this.store[key] = String(value);
  }

  removeItem(key: string): void {
    this.checkKey(key);
    delete this.store[key];
  }

  clear(): void {
    this.store = {};
  }
}
