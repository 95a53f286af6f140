import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { renewInOneTab } from "@core/tabLocks";
import { isUnavailable } from "@core/transport/outcome";
import { send } from "@core/transport/send";
import { REST_TIMEOUT_ERROR, type RequestFailure, type RequestResult } from "@core/transport/types";
import { valueAt } from "@core/values/valueAt";
import { OAuthStorageHandler, type TokenRecord } from "@shared/utils/OAuthStorageHandler";
import { OauthAnonymousToken, OauthToken } from "@shared/utils/SSRLocalStorage";
import { describeRequest, readResult } from "./restRequest";

export interface Credentials {
  username: string;
  password: string;
}

let endExpiredLogin: (() => Promise<void>) | undefined;

/** No caller sees a token renewal, so the page says once what is to happen when the customer's has failed. */
export function whenLoginExpires(handler: () => Promise<void>): void {
  endExpiredLogin = handler;
}

/** Obtains access tokens from the authorization server and keeps them. */
export function oauth(config: Config) {
  const oAuthStorageHandler = new OAuthStorageHandler(config);
  const clients = config.get("oauthClients");

  async function requestToken(fields: Record<string, unknown>): Promise<TokenRecord> {
    const target = { endpoint: "/authorizationserver/oauth/token", version: "oauth", config } as const;
    const token = readResult<TokenRecord | undefined>(
      await send(describeRequest(target, "POST", "", { data: fields })),
    );
    if (!token?.access_token) throw noToken;
    return token;
  }

  const anonymousClient = { client_id: clients?.anonymous.id, client_secret: clients?.anonymous.secret };
  const userClient = { client_id: clients?.user.id, client_secret: clients?.user.secret };

  function getAnonymousOauthToken(): Promise<TokenRecord> {
    return requestToken({ ...anonymousClient, grant_type: "client_credentials" });
  }

  function getLoginOauthToken({ username, password }: Credentials): Promise<TokenRecord> {
    return requestToken({ ...userClient, grant_type: "password", username, password });
  }

  async function storeAnonymousOauthToken(): Promise<void> {
    const userToken = oAuthStorageHandler.getOauthTokenFromStorage();
    try {
      const token = await withSecondTry(getAnonymousOauthToken);
      const now = oAuthStorageHandler.getOauthTokenFromStorage();
      // A customer has logged in meanwhile.
      if (now && now !== userToken) return;
      oAuthStorageHandler.removeOauthToken();
      oAuthStorageHandler.setAnonymousOauthToken(token);
    } catch (failure) {
      oAuthStorageHandler.removeOauthAnonymousToken();
      throw failure;
    }
  }

  function refreshOauthToken(): Promise<void> {
    const refused = oAuthStorageHandler.getOauthTokenFromStorage();
    const isHeld = () => oAuthStorageHandler.getOauthTokenFromStorage() === refused;
    return renewInOneTab(async () => {
      // Another tab has renewed it already, or has logged the customer out.
      if (isHeld()) await exchangeRefreshToken(isHeld);
    });
  }

  async function exchangeRefreshToken(isHeld: () => boolean): Promise<void> {
    const refresh_token = oAuthStorageHandler.getRefreshToken();
    try {
      const token = await withSecondTry(() =>
        requestToken({ ...userClient, grant_type: "refresh_token", refresh_token }),
      );
      // The customer has logged out meanwhile.
      if (!isHeld()) return;
      oAuthStorageHandler.removeOauthAnonymousToken();
      // An answer without a refresh token leaves the old one good.
      oAuthStorageHandler.setOauthToken({ ...(refresh_token && { refresh_token }), ...token });
    } catch (failure) {
      // Another tab has renewed it after all, or somebody else has logged in.
      if (!isHeld()) return;
      // Trouble ends no login.
      if (refresh_token && !isRefused(failure)) return;
      oAuthStorageHandler.removeOauthToken();
      throw failure;
    }
  }

  /** After a refused access token: a new one for the customer, or for a visitor where no login is left. */
  async function handleAccessTokenError(): Promise<void> {
    const record = oAuthStorageHandler.getOauthTokenFromStorage();
    if (!record) return storeAnonymousOauthToken();
    try {
      await refreshOauthToken();
    } catch {
      await endLogin();
      return storeAnonymousOauthToken();
    }
    // Not renewed for now: this page goes on with a visitor's token.
    if (oAuthStorageHandler.getOauthTokenFromStorage() === record) {
      oAuthStorageHandler.setStandIn(record, await withSecondTry(getAnonymousOauthToken));
    }
  }

  return {
    OauthToken,
    OauthAnonymousToken,
    getAnonymousOauthToken,
    getLoginOauthToken,
    storeAnonymousOauthToken,
    handleAccessTokenError,
    oAuthStorageHandler,
  };
}

/** Whether the back end has refused the access token of a request. */
export function hasTokenError(failure: RequestResult["failure"]): boolean {
  const body = typeof failure === "object" ? failure.response?.body : undefined;
  if (typeof body !== "object" || !body || !("errors" in body) || !Array.isArray(body.errors)) return false;
  return body.errors.some((entry: unknown) =>
    typeof entry === "string"
      ? entry.includes("InvalidTokenError")
      : Object.values(entry ?? {}).includes("InvalidTokenError"),
  );
}

/** The answer can't be read: the server has said neither yes nor no. */
const noToken: Partial<RequestFailure> = { unanswered: true };

/** The authorization server gets a second chance when it is overloaded. */
async function withSecondTry(request: () => Promise<TokenRecord>): Promise<TokenRecord> {
  try {
    return await request();
  } catch (failure) {
    if (isUnavailable(failure)) return request();
    throw failure;
  }
}

/** The authorization server has said no, for whatever reason. */
function isRefused(failure: unknown): boolean {
  return failure !== REST_TIMEOUT_ERROR && !valueAt(failure, "unanswered");
}

/** Never on the page that ends a checkout on the phone. */
async function endLogin(): Promise<void> {
  if (environment().isMobile && location.href.includes("checkout/close")) return;
  await endExpiredLogin?.();
}
