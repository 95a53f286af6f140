/*
 * Runs the endpoint client against a replaced back end and checks what it sends, how a call ends
 * and what it leaves behind. answerRequests takes the function that makes each answer and returns
 * the growing list of requests, token requests included. Errors are read from a global array, and
 * page changes from a replaced location. Both the array and the readiness of vokCore are set anew
 * before each test.
 */
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { createApiForEndpoint, type RequestOptions } from "./createApiForEndpoint";

const settings = {
  baseUrl: "https://shop.test",
  countryCode: "at",
  siteCacheBlacklistedUrlPatterns: ["/csrftoken"],
};
const config = testConfig(settings, ["tracking"]);
const cart = () => createApiForEndpoint("/cart", config);

/**
 * Stands in as the global "_trackgate", where tracked errors arrive. A fresh array per test lets
 * the expectations compare its whole content.
 */
let tracked: unknown[];

beforeEach(() => {
  tracked = [];
  vi.stubGlobal("_trackgate", tracked);
  globalThis.vokCore.isReady = true;
});

/**
 * Replaces the location with a plain object and returns it, so a test can read the hash or the
 * calls of assign after the client has tried to leave the page.
 */
function standOn(pathname: string) {
  const page = { pathname, hash: "", assign: vi.fn() };
  vi.stubGlobal("location", page);
  return page;
}

describe("the address of a request", () => {
  // Covers the joining of prefix, endpoint and path: an empty piece adds no slash, a leading slash
  // is not doubled, and a trailing one stays. A null apiVersion drops the whole prefix, with the
  // country in it.
  it.each<[string, string, RequestOptions, string]>([
    ["/product", "/123/deliveryinfo", {}, "/m/mobile/at/v1/product/123/deliveryinfo"],
    ["/theme", "all", {}, "/m/mobile/at/v1/theme/all"],
    ["/navigation", "", {}, "/m/mobile/at/v1/navigation"],
    ["", "registration/1/", {}, "/m/mobile/at/v1/registration/1/"],
    ["/pay", "EXPRESS", { apiVersion: "v2", deviceType: "desktop" }, "/rest/desktop/v2/pay/EXPRESS"],
    ["/payment/express", "clear", { apiVersion: null, deviceType: null }, "/payment/express/clear"],
  ])("joins %s and %s %o", async (endpoint, path, options, expected) => {
    const sent = answerRequests(() => json({}));
    await createApiForEndpoint(endpoint, config).get(path, options);
    expect(sent[0]?.url).toBe(`https://shop.test${expected}`);
  });

  // Three calls leave one entry: the POST is no GET, and the token address, asked for by the POST
  // and again directly, matches the blacklisted pattern. The entry is relative, without the base
  // address.
  it("is remembered for the site cache unless it belongs to one customer", async () => {
    const addSiteCacheUrl = vi.fn();
    Object.assign(globalThis.vokCore, { Cache: { addSiteCacheUrl } });
    answerRequests(() => json({}));
    await cart().get("all");
    await cart().post("entry");
    await createApiForEndpoint("", config).get("csrftoken");
    expect(addSiteCacheUrl.mock.calls).toEqual([["/m/mobile/at/v1/cart/all"]]);
  });
});

// The token follows the version of the call unless tokenVersion says otherwise. The device type is
// not handed on, so a desktop write still takes its token from the mobile address.
it.each<[RequestOptions, string | undefined]>([
  [{ apiVersion: "v2", deviceType: "desktop" }, "https://shop.test/rest/mobile/v2/csrftoken"],
  [{ apiVersion: "v2", tokenVersion: "v1" }, "https://shop.test/m/mobile/at/v1/csrftoken"],
  [{ tokenVersion: null }, undefined],
])("fetches the token of a write with %o from %s", async (options, url) => {
  const sent = answerRequests(() => json({}));
  // The write is the last request and its token request the one before. With a null tokenVersion
  // the write stands alone, so at(-2) finds nothing.
  await cart().del("entry", options);
  expect(sent.at(-2)?.url).toBe(url);
});

it("sends data as JSON with the whole token answer, also when there is nothing to say", async () => {
  const sent = answerRequests(() => json({ data: "abc" }));
  await cart().post("entry");
  // Taking the token request off the list makes the write the first entry for the checks below.
  expect(sent.shift()?.url).toBe("https://shop.test/m/mobile/at/v1/csrftoken");
  expect(sent[0]).toMatchObject({ method: "POST", body: "{}" });
  // The token is sent as JSON, so the quotes around abc belong to the header's value.
  expect(Object.fromEntries(sent[0]?.headers ?? [])).toEqual({
    Accept: "application/json",
    "Content-Type": "application/json",
    "X-CSRF-TOKEN": '"abc"',
    "X-QF-DeviceType": "DESKTOP",
  });
});

describe("a call", () => {
  // An answer counts as refused when success is exactly false, so one without that field resolves.
  // A payload of 0 is falsy and gives way to the whole answer.
  it.each([
    ["the payload", { success: true, data: { count: 1 } }, { count: 1 }],
    ["the whole answer when the payload is nothing", { success: true, data: 0 }, { success: true, data: 0 }],
    ["an answer without envelope", { count: 1 }, { count: 1 }],
  ])("resolves with %s", async (_what, body, result) => {
    answerRequests(() => json(body));
    expect(await cart().get("")).toEqual(result);
  });

  it("rejects with the back end's errors and what a payment says about going on", async () => {
    const errors = [{ code: "error", message: "Sold out" }, { code: "HINT" }];
    answerRequests(() => json({ success: false, data: { returnCode: "4711" }, errorDetails: { errors } }));
    // The returnCode is lifted out of the payload and set beside the errors. The missing
    // interactionCode is undefined, which toEqual ignores.
    await expect(cart().get("")).rejects.toEqual({ errors, returnCode: "4711" });
    // The code is compared without regard to case, so "error" is tracked, while "HINT" reaches the
    // caller alone.
    expect(tracked).toEqual([{ track: "error", message: "Sold out", source: "page" }]);
  });

  it.each([
    ["an empty body", () => empty()],
    ["a web page", () => new Response("<html>", { headers: { "Content-Type": "text/html" } })],
  ])("rejects with nothing on %s, unless no body is expected", async (_what, answer) => {
    const sent = answerRequests(answer);
    // There is no transport failure to pass on, so the rejection carries undefined and the tracked
    // message is empty.
    await expect(cart().get("")).rejects.toBeUndefined();
    expect(tracked).toEqual([{ track: "error", message: "", source: "page" }]);
    await expect(cart().get("", { allowNoResponseBody: true })).resolves.toBeUndefined();
    // One request for each of the two calls: a missing body does not make the client ask for a new
    // token.
    expect(sent).toHaveLength(2);
  });

  it("rejects with the failure when the back end refuses it", async () => {
    const sent = answerRequests(() => json({}, 404));
    await expect(cart().get("")).rejects.toMatchObject({ status: 404 });
    expect(tracked).toHaveLength(1);
    // A 404 is an answer from a working back end, so no token request follows it.
    expect(sent).toHaveLength(1);
  });

  // The same 503 in a browser would be tracked and followed by a token request; during server
  // rendering the caller just gets the rejection.
  it("only fails while a server renders", async () => {
    setEnvironment({ isSSR: true });
    const sent = answerRequests(() => empty(503));
    await expect(cart().get("")).rejects.toMatchObject({ status: 503 });
    expect(tracked).toEqual([]);
    expect(sent).toHaveLength(1);
  });
});

describe("a back end that is down", () => {
  it("is asked for a new token of the same version, and then replaced by the error page", async () => {
    const page = standOn("/cart");
    const sent = answerRequests(() => empty(503));
    await expect(cart().get("", { apiVersion: "v2" })).rejects.toMatchObject({ status: 503 });
    // The client does not wait for the token request before it rejects, so the error page opens
    // some time after the call has ended and has to be waited for.
    await vi.waitFor(() => expect(page.assign.mock.calls).toEqual([["/error/500"]]));
    expect(sent.map(({ url }) => url)).toEqual([
      "https://shop.test/rest/mobile/v2/cart",
      "https://shop.test/rest/mobile/v2/csrftoken",
    ]);
  });

  it("does not load the error page again", async () => {
    const page = standOn("/error/500");
    answerRequests(() => empty(503));
    // A failed token request leads straight to the error page, without a second attempt, so this
    // one call reaches the check for the current page.
    await expect(createApiForEndpoint("", config).get("csrftoken")).rejects.toBeDefined();
    expect(page.assign).not.toHaveBeenCalled();
  });

  it("opens the error page of the phone app by its hash", async () => {
    setEnvironment({ isNative: true });
    const page = standOn("/");
    // A rejection named "TimeoutError" reaches the caller as the string "RestTimeoutError" and
    // counts as too late, which is handled like a 503.
    answerRequests(() => Promise.reject(Object.assign(new Error(), { name: "TimeoutError" })));
    await expect(createApiForEndpoint("", config).get("csrftoken")).rejects.toBe("RestTimeoutError");
    expect(page.hash).toBe("error/500");
  });
});
