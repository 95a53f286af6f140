/*
 * Plays the back end with `answerRequests`, which hands back the list of requests sent, so that a
 * test can check both the outcome of a call and the traffic behind it. The answers have to be set
 * before the call is made; setting them again replaces the former ones. Access tokens lie in
 * `localStorage` and outlive a client, as does the module's record of running renewals. The order
 * and number of requests matter as much as the results, since renewals happen unseen by the
 * caller.
 */
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { OAuthStorageHandler } from "@shared/utils/OAuthStorageHandler";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { createApiForEndpoint } from "./createApiForEndpoint";
import type { ApiVersion, RequestOptions } from "./restRequest";

const config = testConfig({
  baseUrl: "https://shop.test",
  baseSite: "dornvale.at",
  oauthClients: { anonymous: { id: "anon", secret: "anon" }, user: { id: "api", secret: "secret" } },
});
/**
 * A new client for each call: renewals are shared all the same, because they are kept by the owner
 * of the token and not by client.
 */
const orders = () => createApiForEndpoint("/orders", "v3", config);

/**
 * The value `InvalidTokenError` in an entry is what starts a renewal; the status 401 alone would
 * not.
 */
const refusedToken = () => json({ errors: [{ type: "InvalidTokenError", message: "expired" }] }, 401);
const isTokenRequest = (url: string) => url.endsWith("/authorizationserver/oauth/token");

// A token left by an earlier test would go out with the first request, where `Bearer null` is
// expected.
beforeEach(() => localStorage.clear());

// Without a version, v2 applies. A `baseUrl` among the options replaces the whole front part, so
// `/api/v3/dornvale.at` disappears along with the host.
it.each<[ApiVersion | undefined, string, string, RequestOptions, string]>([
  ["v1", "/account", "/login", {}, "https://shop.test/rest/desktop/v1/account/login"],
  [undefined, "", "/initialData", { deviceType: "mobile" }, "https://shop.test/rest/mobile/v2/initialData"],
  ["v3", "/orders", "/1", {}, "https://shop.test/api/v3/dornvale.at/orders/1"],
  ["v3", "/orders", "/1", { baseUrl: "https://other.test" }, "https://other.test/orders/1"],
  ["oauth", "/oauth/token", "", {}, "https://shop.test/oauth/token"],
])("asks version %s of %s%s %o", async (version, endpoint, path, options, url) => {
  const sent = answerRequests(() => json({}));
  await createApiForEndpoint(endpoint, version, config).get(path, options);
  expect(sent[0]?.url).toBe(url);
});

describe("a call", () => {
  it("resolves with payload, download or headers", async () => {
    answerRequests(() => json({ data: [1] }));
    expect(await orders().get("")).toEqual([1]);

    answerRequests(() => new Response("%PDF", { headers: { "Content-Type": "application/pdf" } }));
    expect(await orders().get("/1/invoice", { getFile: true })).toBeInstanceOf(Blob);

    answerRequests(() => new Response(null, { headers: { allow: "GET" } }));
    expect(await orders().options("")).toMatchObject({ allow: "GET" });
  });

  // A 400 is neither a refused token nor an outage, hence the single request. An answer with
  // `success: false` rejects too, but its error gets no status.
  it("rejects with the back end's errors, the first one carrying the status", async () => {
    const sent = answerRequests(() => json({ errors: [{ code: "a" }, { code: "b" }] }, 400));
    await expect(orders().get("")).rejects.toEqual({ errors: [{ code: "a", status: 400 }, { code: "b" }] });
    expect(sent).toHaveLength(1);

    answerRequests(() => json({ success: false, errorDetails: { errors: [{ code: "c" }] } }));
    await expect(orders().get("")).rejects.toEqual({ errors: [{ code: "c" }] });
  });

  // The page already answers the CSRF request that `post` makes before it writes.
  it("does not take the web page of a proxy for a success", async () => {
    answerRequests(() => new Response("<html>Maintenance", { headers: { "Content-Type": "text/html" } }));
    await expect(orders().post("", { data: {} })).rejects.toHaveProperty("message");
  });

  // The 500 makes the client ask for a CSRF token. When that request fails as well, its address is
  // recognised and the error page opens instead of a third request.
  it("renews the session when the back end is down, and gives up when that fails", async () => {
    const page = { pathname: "/", assign: vi.fn() };
    vi.stubGlobal("location", page);
    const sent = answerRequests(() => empty(500));
    await expect(orders().get("")).rejects.toMatchObject({ status: 500 });
    // The call does not wait for the renewal of the session, so it has rejected before the error
    // page opens.
    await vi.waitFor(() => expect(page.assign).toHaveBeenCalledWith("/error/500"));
    expect(sent.map(({ url }) => url)).toEqual([
      "https://shop.test/api/v3/dornvale.at/orders",
      "https://shop.test/api/v3/dornvale.at/csrf/token",
    ]);
  });
});

describe("a refused access token", () => {
  // The first refusal starts the renewal and the other two wait for it. Only the token `fresh`
  // gets an answer, so each call goes out exactly twice.
  it("is renewed once for all calls, which then go out again in their order", async () => {
    const sent = answerRequests(({ url, headers }) => {
      if (isTokenRequest(url)) return json({ access_token: "fresh" });
      return headers.get("Authorization") === "Bearer fresh" ? json({ url }) : refusedToken();
    });
    await Promise.all(["/1", "/2", "/3"].map((path) => orders().get(path)));
    // Cuts each address down to what follows its last slash.
    expect(sent.map(({ url }) => url.replace(/.*\//, ""))).toEqual(["1", "2", "3", "token", "1", "2", "3"]);
    expect(sent[0]?.headers.get("Authorization")).toBe("Bearer null");
  });

  it("ends the call after four renewals", async () => {
    const sent = answerRequests(({ url }) =>
      isTokenRequest(url) ? json({ access_token: "a" }) : refusedToken(),
    );
    await expect(orders().get("")).rejects.toEqual({
      errors: [{ code: "shared.service.unavailable" }],
      unanswered: true,
    });
    // The count of tries goes from 0 to 4, and the fifth refusal finds the limit reached.
    expect(sent.filter(({ url }) => isTokenRequest(url))).toHaveLength(4);
    // Five refused calls and four token requests between them.
    expect(sent).toHaveLength(9);
  });

  it("ends all waiting calls when it cannot be renewed, and the next call tries again", async () => {
    const page = { pathname: "/", assign: vi.fn() };
    vi.stubGlobal("location", page);
    const sent = answerRequests(({ url }) => (isTokenRequest(url) ? empty(503) : refusedToken()));
    const results = await Promise.allSettled([orders().get("/1"), orders().get("/2")]);
    // A failed renewal rejects with no reason, for the call that started it and for the one that
    // waited.
    expect(results).toEqual(Array(2).fill({ status: "rejected", reason: undefined }));
    expect(page.assign).toHaveBeenCalledWith("/error/500");

    // Counting from here leaves out the token requests of the first two calls.
    const before = sent.length;
    await expect(orders().get("/3")).rejects.toBeUndefined();
    // The failed renewal has removed itself, so a new one starts: one request and its second try
    // after the 503.
    expect(sent.slice(before).filter(({ url }) => isTokenRequest(url))).toHaveLength(2);
  });
});

describe("getCSRFToken", () => {
  // The token's path hangs on the version and not on `/messages`. In v2 the header carries the
  // whole answer as JSON, in v3 the bare token.
  it.each<[ApiVersion, string, string]>([
    ["v2", "https://shop.test/rest/desktop/v2/csrftoken", '{"csrfToken":"abc"}'],
    ["v3", "https://shop.test/api/v3/dornvale.at/csrf/token", "abc"],
  ])("fetches a token of version %s for the writing call", async (version, url, header) => {
    new OAuthStorageHandler(config).setAnonymousOauthToken({ access_token: "x" });
    const sent = answerRequests(() => json({ csrfToken: "abc" }));
    const api = createApiForEndpoint("/messages", version, config);
    await api.put("/1", { data: { a: 1 } });
    expect(sent[0]).toMatchObject({ method: "GET", url });
    expect(sent[1]).toMatchObject({ method: "PUT", body: '{"a":1}' });
    expect(sent[1]?.headers.get("X-CSRF-TOKEN")).toBe(header);
  });

  // The one request is the one for the token; its failure rejects the call before the POST goes
  // out.
  it("sends nothing without a token", async () => {
    const sent = answerRequests(() => json({ errors: [{ code: "no" }] }, 400));
    await expect(orders().post("", { data: {} })).rejects.toHaveProperty("errors");
    expect(sent).toHaveLength(1);
  });
});
