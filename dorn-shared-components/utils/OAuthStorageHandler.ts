import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { webStorage } from "@core/storage/webStorage";
import { OauthAnonymousToken, OauthToken, OauthTokenOwner, SSRLocalStorage } from "./SSRLocalStorage";

/** The answer of the token endpoint, kept whole. */
export interface TokenRecord {
  access_token: string;
  /** Only in a customer's record. */
  refresh_token?: string;
  [field: string]: unknown;
}

export const plainName = (username: string) => username.trim().toLowerCase();

type TokenStore = Pick<Storage, "getItem" | "setItem" | "removeItem">;

/** Visitors' access tokens, by the customer's record in whose place this page uses them. */
const standIns = new Map<string | null, string>();
/** Milliseconds after which the customer's token is tried again: some answers are for them alone. */
const STAND_IN_TIME = 60_000;

export function createUniversalStorage(config: Config): TokenStore {
  return environment().isSSR ? new SSRLocalStorage(config) : webStorage("local");
}

/** Keeps the access token of the customer and that of the anonymous visitor. */
export class OAuthStorageHandler {
  private readonly storage: TokenStore;

  constructor(config: Config) {
    this.storage = createUniversalStorage(config);
  }

  getOauthTokenFromStorage(): string | null {
    return this.storage.getItem(OauthToken);
  }

  getAnonymousOauthTokenFromStorage(): string | null {
    return this.storage.getItem(OauthAnonymousToken);
  }

  setOauthToken(token: TokenRecord): void {
    this.storage.setItem(OauthToken, JSON.stringify(token));
  }

  setAnonymousOauthToken(token: TokenRecord): void {
    this.storage.setItem(OauthAnonymousToken, JSON.stringify(token));
  }

  removeOauthToken(): void {
    this.storage.removeItem(OauthToken);
  }

  /** The customer whose data the device holds. That outlives their token: it may end before they are forgotten. */
  getTokenOwner(): string | null {
    return this.storage.getItem(OauthTokenOwner);
  }

  setTokenOwner(username: string): void {
    this.storage.setItem(OauthTokenOwner, plainName(username));
  }

  removeTokenOwner(): void {
    this.storage.removeItem(OauthTokenOwner);
  }

  /** A token whose owner was not noted counts as this customer's. */
  hasTokenOf(username: string): boolean {
    const owner = this.getTokenOwner();
    return Boolean(this.getOauthTokenFromStorage()) && (!owner || owner === plainName(username));
  }

  removeOauthAnonymousToken(): void {
    this.storage.removeItem(OauthAnonymousToken);
  }

  /** The customer's record comes first. */
  getTokenFromStorage(): string | null {
    return this.getOauthTokenFromStorage() || this.getAnonymousOauthTokenFromStorage();
  }

  getAccessToken(): string | null {
    const record = this.getTokenFromStorage();
    return standIns.get(record) ?? parseToken(record)?.access_token ?? null;
  }

  /** For a customer's token that can't be renewed for now. The next page tries again. */
  setStandIn(record: string, visitorToken: TokenRecord): void {
    standIns.set(record, visitorToken.access_token);
    setTimeout(() => standIns.delete(record), STAND_IN_TIME);
  }

  getRefreshToken(): string | null {
    return parseToken(this.getOauthTokenFromStorage())?.refresh_token ?? null;
  }
}

/** A damaged record counts as none: the next refused request then fetches a new token. */
function parseToken(text: string | null): TokenRecord | null {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}
