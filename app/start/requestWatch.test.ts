/*
 * Checks which answers the request watch reports to the tag gateway, and in what form. Each test
 * sets the network's answers, calls `watch`, which wraps fetch and a request class that the test
 * answers by hand, and compares `reports`, the array that the page offers as the gateway's cache.
 * An AnsweredRequest is reported while `end` runs; a fetch is reported asynchronously, so most
 * tests wait for the expected number.
 */
import { configureStore } from "@app/store/configureStore";
import { answerRequests, json } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { send, sendAhead } from "@core/transport/send";
import type { AjaxCacheEntry } from "@core/utils/tagGateway";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { watchRequests } from "./requestWatch";

let reports: AjaxCacheEntry[];

beforeEach(() => {
  reports = [];
  vi.stubGlobal("dxNamespace", { _ajax_cache: reports });
});

/** Answers with fixed values where the platform would ask the network. */
class AnsweredRequest extends EventTarget {
  status = 0;
  responseType = "";
  answer: unknown = "";

  /**
   * Has to be a prototype method: watchRequests replaces `prototype.open`, and a field of the
   * instance would hide the replacement.
   */
  open(..._parameters: unknown[]) {}

  /**
   * Throws for a binary type as the platform does, so a watch that read the text of a blob would
   * fail here.
   */
  get responseText() {
    if (this.responseType) throw new DOMException("Not a text", "InvalidStateError");
    return this.answer;
  }

  get response() {
    return this.answer;
  }

  /**
   * The outcome is set before the events because the watch's listeners read status and answer
   * while they run. "loadend" comes last, also after an error.
   */
  end(outcome: { status: number; answer?: unknown; responseType?: string }, ...events: string[]) {
    Object.assign(this, outcome);
    for (const event of [...events, "loadend"]) this.dispatchEvent(new Event(event));
  }
}

function watch() {
  // A new subclass for each call takes the patched `open` on its own prototype. Patching
  // AnsweredRequest itself would pile up one wrapper per test and report a request several times.
  class Request extends AnsweredRequest {}
  vi.stubGlobal("XMLHttpRequest", Request);
  watchRequests(globalThis);
  return new Request();
}

const plain = (code: string) => ({ code });

it("reports an answer that was asked for before the watch began when the shop takes it", async () => {
  answerRequests(({ url }) => json(plain(url)));
  // Both requests leave before the watch wraps fetch, so their answers can reach it through
  // watchEarlyAnswers alone. Nobody takes "/left", so it stays unreported.
  sendAhead({ method: "GET", url: "/taken" });
  sendAhead({ method: "GET", url: "/left" });
  watch();
  await send({ method: "GET", url: "/taken" });
  await vi.waitFor(() => expect(reports).toHaveLength(1));
  expect(reports).toMatchObject([{ resturl: "/taken", responsecode: 200, response: plain("/taken") }]);
});

describe("the report of an answer", () => {
  // Each row gives the case, status, body, expected event and expected response. `{ success:
  // false, data: null }` has the envelope but no errorDetails, hence the fixed text. `{ success:
  // false }` has neither `data` nor `errorDetails`, so it counts as a plain answer and its status
  // of 200 makes it a success.
  it.each([
    ["its data", 200, { success: true, data: plain("1") }, "trackingAjaxSuccess", plain("1")],
    ["its error", 200, { success: false, errorDetails: plain("E") }, "trackingAjaxError", plain("E")],
    ["no sense", 200, { success: false, data: null }, "trackingAjaxError", "Invalid JSON response"],
    ["a plain answer", 200, { success: false }, "trackingAjaxSuccess", { success: false }],
    ["a plain failure", 404, plain("gone"), "trackingAjaxError", plain("gone")],
  ])("holds %s, whoever asked", async (_case, status, answer, eventtype, response) => {
    answerRequests(() => json(answer, status));
    const request = watch();
    request.open("GET", "/old");
    request.end({ status, answer: JSON.stringify(answer) });

    // The caller can still read the body although the watch reads it too, since the watch reads a
    // clone.
    const body = await (await fetch("/new")).json();

    expect(body).toEqual(answer);
    await vi.waitFor(() => expect(reports).toHaveLength(2));
    expect(reports).toEqual([
      { eventtype, resturl: "/old", responsecode: status, response },
      { eventtype, resturl: "/new", responsecode: status, response },
    ]);
  });

  it("holds no token, no password and no whole card number", async () => {
    answerRequests((request) =>
      request.url.includes("tfc")
        ? json({ success: true, data: { form: { number: "1234567890", password: "geheim" } } })
        : json({ access_token: "a", user: { bonuscardNumber: "1234567", uid: "mia@shop.test" }, uid: "K1" }),
    );
    watch();
    await fetch("/authorizationserver/oauth/token");
    await fetch("/api/v3/shop/csrf/token");
    await fetch("/m/mobile/at/v1/tfc/changeData");
    await fetch("/account?token=abc&page=2");

    await vi.waitFor(() => expect(reports).toHaveLength(4));
    // Answers from the two token addresses are left out whole. A card number keeps its last three
    // digits: ten digits become seven stars and "890", seven become four stars and "567". The
    // `uid` inside `user` is emptied, while the one at the top stays.
    expect(reports.map(({ resturl, response }) => [resturl, response])).toEqual([
      ["/authorizationserver/oauth/token", undefined],
      ["/api/v3/shop/csrf/token", undefined],
      ["/m/mobile/at/v1/tfc/changeData", { form: { number: "*******890", password: "" } }],
      [
        "/account?token=&page=2",
        { access_token: "", user: { bonuscardNumber: "****567", uid: "" }, uid: "K1" },
      ],
    ]);
  });
});

it("tells of another service's answer only whose it is and how it ended", async () => {
  vi.stubGlobal("reduxStore", configureStore({ config: testConfig({ baseUrl: "https://api.test" }) }));
  answerRequests(() => json(plain("1")));
  watch();
  // Path and query are dropped along with the answer, as either may hold something private; the
  // origin remains.
  await fetch("https://pay.test/lists/key?view=forms");
  await fetch("https://api.test/cart");

  await vi.waitFor(() => expect(reports).toHaveLength(2));
  expect(reports).toMatchObject([
    { resturl: "https://pay.test", responsecode: 200, response: undefined },
    { resturl: "https://api.test/cart", responsecode: 200, response: plain("1") },
  ]);
});

it("reports a lost connection once, and nothing of the same object's next request", async () => {
  const lost = new TypeError("Failed to fetch");
  answerRequests(() => Promise.reject(lost));
  const request = watch();
  request.open("GET", "/old");
  // "error" makes the report. The "loadend" after it finds an empty text, which parses to null,
  // and so adds no second one.
  request.end({ status: 0 }, "error");
  request.open("GET", "/next");
  request.end({ status: 200, answer: "<html>" });

  await expect(fetch("/new")).rejects.toBe(lost);
  // No wait is needed: the watch awaited the same promise before the test did, so its report is
  // made by the time the rejection arrives here.
  expect(reports).toMatchObject([
    { eventtype: "trackingAjaxError", resturl: "/old", responsecode: 0, response: { type: "error" } },
    { eventtype: "trackingAjaxError", resturl: "/new", responsecode: 0, response: lost },
  ]);
});

it("leaves binary answers, pages and given-up requests alone", async () => {
  const givenUp = new DOMException("Given up", "AbortError");
  answerRequests(({ url }) => {
    if (url === "/given-up") return Promise.reject(givenUp);
    // The page has a text type but doesn't parse as JSON. The image holds valid JSON, so its type
    // alone keeps it out of the reports.
    return url === "/page" ? new Response("<html>") : new Response(new Blob(["{}"], { type: "image/png" }));
  });
  const request = watch();
  request.open("GET", "/file");
  request.end({ status: 200, answer: new Blob(), responseType: "blob" });

  await expect(fetch("/given-up")).rejects.toBe(givenUp);
  expect((await (await fetch("/image")).blob()).size).toBe(2);
  expect(await (await fetch("/page")).text()).toBe("<html>");
  expect(reports).toEqual([]);
});
