/*
 * Plays the authorization server and checks what is left in the storage, which requests went out
 * and whether a logout was dispatched. Each `storage()` is a new handler on the same records, so a
 * test acts as another tab, or as the customer, by writing through it while a request is under
 * way. The customer's record and the visitor's are kept apart, and much depends on which of them
 * survives a failure. Renewals compare the record held at their start with the one held at their
 * end.
 */
import { configureStore } from "@app/store/configureStore";
import { answerRequests, empty, json, type SentRequest } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { watchLoginExpiry } from "@shared/actions/expiredLogin";
import { OAuthStorageHandler } from "@shared/utils/OAuthStorageHandler";
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { oauth } from "./oauth";

const config = testConfig({
  baseUrl: "https://shop.test",
  baseSite: "dornvale.at",
  oauthClients: { anonymous: { id: "anon", secret: "anon" }, user: { id: "api", secret: "secret" } },
});
const storage = () => new OAuthStorageHandler(config);
/**
 * Tells the renewal of a customer's token, `refresh_token`, from the request for a visitor's,
 * `client_credentials`.
 */
const grantOf = ({ body }: SentRequest) => new URLSearchParams(String(body)).get("grant_type");

beforeEach(() => localStorage.clear());
// For the test that fakes `setTimeout`; later tests need the real one again.
afterEach(() => void vi.useRealTimers());

// Unencoded, the `&` and `=` in the password would break it up into a further field.
it("logs in with the customer's words, form-encoded", async () => {
  const sent = answerRequests(() => json({ access_token: "a", refresh_token: "r" }));
  await oauth(config).getLoginOauthToken({ username: "mia@example.org", password: "a&b=c" });
  expect(sent[0]?.url).toBe("https://shop.test/authorizationserver/oauth/token");
  expect(Object.fromEntries(new URLSearchParams(String(sent[0]?.body)))).toEqual({
    client_id: "api",
    client_secret: "secret",
    grant_type: "password",
    username: "mia@example.org",
    password: "a&b=c",
  });
});

describe("an anonymous token", () => {
  it("is asked for a second time when the server is overloaded, and ends the customer's", async () => {
    // The same record is there before and after the request, so it counts as the old login and not
    // as a new one, and is removed.
    storage().setOauthToken({ access_token: "user" });
    const answers = [empty(503), json({ access_token: "anonymous" })];
    answerRequests(() => answers.shift() ?? empty(500));
    await oauth(config).storeAnonymousOauthToken();
    expect(storage().getOauthTokenFromStorage()).toBeNull();
    expect(storage().getAccessToken()).toBe("anonymous");
  });

  // A bare 503 counts as overload and is tried again; one with an `error` in its body is an answer
  // and is not. Either way the old token is dropped.
  it.each([
    ["twice in vain", () => empty(503), 2],
    ["once when the server says why", () => json({ error: "maintenance" }, 503), 1],
  ])("is asked for %s, and the old one goes", async (_times, answer, count) => {
    storage().setAnonymousOauthToken({ access_token: "old" });
    const sent = answerRequests(answer);
    await expect(oauth(config).storeAnonymousOauthToken()).rejects.toBeDefined();
    expect(sent).toHaveLength(count);
    expect(storage().getAccessToken()).toBeNull();
  });
});

describe("a refused token of a customer", () => {
  const dispatch = vi.fn().mockResolvedValue({ state: "done" });

  // The mock is shared by the whole block, so calls from the test before would be counted as
  // logouts here.
  beforeEach(() => {
    dispatch.mockClear();
    watchLoginExpiry()(dispatch, configureStore().getState);
    storage().setOauthToken({ access_token: "old", refresh_token: "r" });
  });

  it("is refreshed", async () => {
    const sent = answerRequests(() => json({ access_token: "new", refresh_token: "r2" }));
    await oauth(config).handleAccessTokenError();
    expect(sent.map(grantOf)).toEqual(["refresh_token"]);
    // A new refresh token in the answer takes the place of the old one.
    expect(storage().getRefreshToken()).toBe("r2");
  });

  it("is refreshed by one of two tabs that are refused at once", async () => {
    // A lock in small: each task is chained to the one before. The second therefore starts after
    // the new token is stored, sees that the refused record is gone and asks for nothing.
    let isFree = Promise.resolve();
    const request = (_name: string, _options: LockOptions, task: () => Promise<void>) =>
      (isFree = isFree.then(task));
    vi.stubGlobal("navigator", { ...navigator, locks: { request } });
    // The refresh token stays good.
    const sent = answerRequests(() => json({ access_token: "new" }));
    await Promise.all([oauth(config).handleAccessTokenError(), oauth(config).handleAccessTokenError()]);
    expect(sent.map(grantOf)).toEqual(["refresh_token"]);
    // The answer names no refresh token, so `r` is carried over into the new record.
    expect([storage().getAccessToken(), storage().getRefreshToken()]).toEqual(["new", "r"]);
  });

  // In none of these cases has the server clearly said no, so the customer's record must survive.
  it.each([
    ["is lost", () => Promise.reject(new TypeError("Failed to fetch"))],
    ["runs out of time", () => Promise.reject(new TypeError("The request timed out."))],
    ["gets a 502", () => empty(502)],
    ["gets the page of a proxy", () => new Response("<html>", { headers: { "Content-Type": "text/html" } })],
    ["gets an answer without a token", () => json({})],
  ])("stays when its renewal %s, while a visitor's serves the page for a minute", async (_how, answer) => {
    // Only `setTimeout` is faked, as the test has to move the minute forward itself.
    vi.useFakeTimers({ toFake: ["setTimeout"] });
    answerRequests((request) =>
      grantOf(request) === "refresh_token" ? answer() : json({ access_token: "anonymous" }),
    );
    await oauth(config).handleAccessTokenError();
    expect(dispatch).not.toHaveBeenCalled();
    // Pages are served with the visitor's token while the refresh token is still the customer's.
    expect([storage().getAccessToken(), storage().getRefreshToken()]).toEqual(["anonymous", "r"]);
    vi.advanceTimersByTime(60_000);
    expect(storage().getAccessToken()).toBe("old");

    // Once the minute is over, the next refusal tries the customer's renewal again.
    answerRequests(() => json({ access_token: "new", refresh_token: "r2" }));
    await oauth(config).handleAccessTokenError();
    expect(storage().getAccessToken()).toBe("new");
  });

  it("ends the login when there is nothing to renew it with", async () => {
    // Leaves no refresh token to send. Without one, a failed renewal ends the login whatever its
    // cause.
    localStorage.setItem("OauthToken", "damaged");
    answerRequests((request) =>
      grantOf(request) === "refresh_token"
        ? json({ error: "invalid_request" }, 400)
        : json({ access_token: "anonymous" }),
    );
    await oauth(config).handleAccessTokenError();
    expect(dispatch).toHaveBeenCalledOnce();
    expect(storage().getAccessToken()).toBe("anonymous");
  });

  it("is not held against the one that another tab has got meanwhile", async () => {
    // The other tab stores its token before this one hears the refusal. The record has changed by
    // then, so the refusal concerns a token nobody holds.
    answerRequests(() => {
      storage().setOauthToken({ access_token: "new", refresh_token: "r2" });
      return json({ error: "invalid_grant" }, 400);
    });
    await oauth(config).handleAccessTokenError();
    expect(dispatch).not.toHaveBeenCalled();
    expect(storage().getAccessToken()).toBe("new");
  });

  it("ends no login when the customer logs out in another tab whose renewal hangs", async () => {
    vi.spyOn(AbortSignal, "timeout").mockReturnValue(AbortSignal.abort());
    // Plays a lock that is not granted in time, with the logout happening during the wait. With
    // the record gone, neither a refresh nor a visitor's token is asked for.
    async function request() {
      storage().removeOauthToken();
      throw new DOMException("", "TimeoutError");
    }
    vi.stubGlobal("navigator", { ...navigator, locks: { request } });
    const sent = answerRequests(() => json({ access_token: "anonymous" }));
    await oauth(config).handleAccessTokenError();
    expect(dispatch).not.toHaveBeenCalled();
    expect(sent).toEqual([]);
  });

  it("does not come back when the customer logs out while it is refreshed", async () => {
    answerRequests(() => json({ access_token: "new", refresh_token: "r2" }));
    const renewal = oauth(config).handleAccessTokenError();
    // Comes before the answer, as the renewal is not awaited yet. Storing the new token afterwards
    // would log the customer in again.
    storage().removeOauthToken();
    await renewal;
    expect(storage().getOauthTokenFromStorage()).toBeNull();
  });

  // The error code makes no difference: a clear no removes the record. On the closing page of a
  // checkout just the logout is left out; a visitor's token is fetched there too.
  it.each([
    ["logs the customer out", "invalid_grant", "https://shop.test/cart", 1],
    ["logs the customer out", "unauthorized", "https://shop.test/cart", 1],
    ["lets a checkout on the phone end first", "invalid_grant", "https://shop.test/checkout/close", 0],
  ])("%s when it can no longer be refreshed: %s", async (_what, error, href, logouts) => {
    vi.stubGlobal("location", { href });
    answerRequests((request) =>
      grantOf(request) === "refresh_token" ? json({ error }, 401) : json({ access_token: "anonymous" }),
    );
    await oauth(config).handleAccessTokenError();
    expect(dispatch).toHaveBeenCalledTimes(logouts);
    expect(storage().getOauthTokenFromStorage()).toBeNull();
    expect(storage().getAccessToken()).toBe("anonymous");
  });
});

// No customer was there when the request started, so the one found at its end must be new, and the
// visitor's token is thrown away.
it("keeps the token of a customer who logs in while an anonymous one is on its way", async () => {
  answerRequests(() => json({ access_token: "anonymous" }));
  const asking = oauth(config).storeAnonymousOauthToken();
  storage().setOauthToken({ access_token: "user" });
  await asking;
  expect(storage().getAccessToken()).toBe("user");
  expect(storage().getAnonymousOauthTokenFromStorage()).toBeNull();
});

describe("the server process", () => {
  beforeEach(() => setEnvironment({ isSSR: true }));

  it("shares the anonymous token of a base site, but keeps no customer's", () => {
    storage().setOauthToken({ access_token: "user" });
    storage().setAnonymousOauthToken({ access_token: "anonymous" });
    expect(storage().getAccessToken()).toBe("anonymous");
    // With the visitor's token gone, a customer's would show up here if it had been kept.
    storage().removeOauthAnonymousToken();
    expect(storage().getTokenFromStorage()).toBeNull();
  });

  // `testConfig()` without arguments sets none, and the constructor itself throws.
  it("needs a base site", () => {
    expect(() => new OAuthStorageHandler(testConfig())).toThrow("Base site not defined in SSR mode");
  });
});

it("takes a damaged record for none", () => {
  // The text `undefined` is not JSON; reading it must not throw.
  localStorage.setItem("OauthToken", "undefined");
  expect(storage().getAccessToken()).toBeNull();
});
