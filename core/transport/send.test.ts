/*
 * Checks `send` from the address it builds to the result it returns, with `fetch` replaced in each
 * test. Most tests use `answerRequests`, whose list shows what went out, while the returned result
 * shows how the answer was read. Failures are expected as values in that result, since `send` does
 * not reject.
 */
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { describe, expect, it, vi } from "vitest";
import { send, sendAhead } from "./send";

const url = "https://shop.test/api";

it("hands the answer to an early request over once", async () => {
  // The number is the count of requests so far, this one included, so a body tells which request
  // it answers.
  const sent = answerRequests(({ url }) => json({ answer: `${sent.length} ${url.slice(-3)}` }));
  sendAhead({ method: "GET", url: `${url}?a=1` });
  const bodies = [];
  // The early request has "1". `a=2` does not match it and gets "2"; the first `a=1` takes the
  // waiting "1", and the next one has to go out as "3". Parameters match whether they stand in the
  // address or in `params`.
  for (const params of [{ a: 2 }, { a: 1 }, { a: 1 }]) {
    bodies.push((await send({ method: "GET", url, params })).answer?.body);
  }
  expect(bodies).toEqual([{ answer: "2 a=2" }, { answer: "1 a=1" }, { answer: "3 a=1" }]);
});

describe("send", () => {
  it("puts parameters into the address and sends the cookies along", async () => {
    // `answerRequests` does not record `credentials`, so this test watches `fetch` itself.
    const fetch = vi.fn(async () => json({}));
    vi.stubGlobal("fetch", fetch);
    await send({
      method: "GET",
      url: `${url}?term=a`,
      params: { facet: ["x&y", "ä"], page: 0, none: undefined },
    });
    // The address already has a question mark, so the rest is joined with "&". A list repeats its
    // name, 0 is kept and undefined is dropped.
    expect(fetch).toHaveBeenCalledWith(
      `${url}?term=a&facet=x%26y&facet=%C3%A4&page=0`,
      expect.objectContaining({ credentials: "include" }),
    );
  });

  it("leaves the type of a multipart body to the platform and names files by their key", async () => {
    const sent = answerRequests(() => json({}));
    const file = new File(["%PDF"], "invoice.pdf", { type: "application/pdf" });
    await send({
      method: "POST",
      url,
      body: { kind: "multipart", data: { text: "a" }, files: { bill: file } },
    });
    const body = sent[0]?.body;
    if (!(body instanceof FormData)) throw new Error("no multipart body");
    expect(body.get("text")).toBe("a");
    expect(body.get("bill")).toMatchObject({ name: "invoice.pdf", type: "application/pdf" });
    // A type set by hand would lack the boundary that separates the parts.
    expect(sent[0]?.headers.has("Content-Type")).toBe(false);
  });

  it.each([
    ["JSON", () => json({ a: 1 }), { a: 1 }],
    ["an empty body", () => empty(204), undefined],
    ["a text", () => new Response("hello", { headers: { "Content-Type": "text/plain" } }), "hello"],
  ])("reads %s", async (_kind, answer, body) => {
    answerRequests(answer);
    const result = await send({ method: "GET", url });
    expect(result.failure).toBeUndefined();
    expect(result.answer?.body).toEqual(body);
  });

  it("reads a download as a binary, but the errors of a refused one as JSON", async () => {
    answerRequests(() => new Response("%PDF", { headers: { "Content-Type": "application/pdf" } }));
    const download = await send({ method: "GET", url, binary: true });
    expect(download.answer?.body).toBeInstanceOf(Blob);

    // `binary` is still set, but a refused answer is read by its content type, so the caller gets
    // the error details instead of a Blob.
    answerRequests(() => json({ errors: [] }, 400));
    const refused = await send({ method: "GET", url, binary: true });
    expect(refused.failure).toMatchObject({
      status: 400,
      response: { body: { errors: [] }, error: { url } },
    });
  });

  // Only the first error leaves a message and `unanswered`; the other two are recognised by
  // "Timeout" in the name or "timed out" in the message.
  it.each([
    ["no connection", new TypeError("Failed to fetch"), { message: "Failed to fetch", unanswered: true }],
    ["the platform's time limit", Object.assign(new Error(), { name: "TimeoutError" }), "RestTimeoutError"],
    ["the time limit of phones", new TypeError("The request timed out."), "RestTimeoutError"],
  ])("fails on %s", async (_reason, error, failure) => {
    answerRequests(() => Promise.reject(error));
    expect(await send({ method: "GET", url })).toEqual({ failure });
  });

  // The parse error arises after a good status, yet it ends up in `failure` like a lost
  // connection.
  it("fails on an answer that claims to be JSON and is not", async () => {
    answerRequests(() => new Response("<html>", { headers: { "Content-Type": "application/json" } }));
    expect((await send({ method: "GET", url })).failure).toBeDefined();
  });
});

// A JSON body brings its own `Accept`, which the caller's headers must override.
it("lets a caller name what it accepts", async () => {
  const sent = answerRequests(() => json({}));
  await send({ method: "POST", url, headers: { Accept: "text/own" }, body: { kind: "json", data: {} } });
  expect(sent[0]?.headers.get("Accept")).toBe("text/own");
});

/**
 * Without `keepNulls`, null list entries vanish along with null fields, while the 0 stays. The
 * refusal arrives with status 200; its `success: false` alone makes it lose its nulls.
 */
const withNulls = { name: null, links: [null, { url: null, size: 0 }] };
it.each([
  ["takes null for absent", false, withNulls, { links: [{ size: 0 }] }],
  ["keeps the nulls of a record that is sent back", true, withNulls, withNulls],
  ["never keeps those of a refusal", true, { success: false, errorDetails: null }, { success: false }],
])("%s", async (_what, keepNulls, body, expected) => {
  answerRequests(() => json(body));
  expect((await send({ method: "GET", url, keepNulls })).answer?.body).toStrictEqual(expected);
});
