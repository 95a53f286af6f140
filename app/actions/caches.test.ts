/*
 * Runs a cache refresh in a real store, with a fake clock and a back end that answers by the end
 * of the address. A refresh that succeeds goes from the start through the checks of its task to
 * the pages, and ends in a reload; one that fails must clear both loading flags, show a message
 * and not reload. The last test covers the address at which the shop opens again after an outage.
 */
import { configureStore } from "@app/store/configureStore";
import { Cache } from "@core/Cache";
import { extendLocale } from "@core/locale/extendLocale";
import { answerRequests, empty, json, type SentRequest } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, expect, it, vi } from "vitest";
import { initCache } from "./caches";
import { removeOrderCode, storeOrderCode } from "./checkout/payment/orderCode";
import { PollingAction } from "./polling";

/**
 * With these values a task that never ends is checked after 10, 20 and 30 seconds, and then given
 * up.
 */
const config = testConfig({
  baseUrl: "https://shop.test",
  baseSite: "at",
  countryCode: "at",
  clearSiteCacheTimeout: 10_000,
  clearSiteCacheMaxRetry: 3,
});
const locale = extendLocale({
  messages: {
    "mobile.clear.sitecache.error": "Der Cache ist noch nicht leer.",
    "mobile.error.message.default": "Das hat nicht geklappt.",
  },
});

const reload = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  reload.mockReset();
  vi.stubGlobal("location", { pathname: "/c/küche", href: "https://shop.test/c/k%C3%BCche", reload });
  globalThis.reduxStore = configureStore({ config, locale });
  globalThis.vokCore.Cache = new Cache(config);
});

/** Runs a refresh to its end against a back end that answers each address by its last part. */
async function refresh(answers: Record<string, (request: SentRequest) => Response>) {
  // A request that matches none of the paths is answered with a CSRF token.
  const sent = answerRequests((request) => {
    const [, answer] = Object.entries(answers).find(([path]) => request.url.endsWith(path)) ?? [];
    return answer ? answer(request) : json({ csrfToken: "t" });
  });
  // Not awaited yet, because the pauses between the checks pass only when the timers are run
  // below. The loading flag is set before the first `await`, so it can be checked at once.
  const done = globalThis.reduxStore?.dispatch(initCache(["/a", "/c/küche"]));
  expect(globalThis.reduxStore?.getState().caches.clearSiteCacheLoading).toBe(true);
  await vi.runAllTimersAsync();
  await done;
  // A request without a body is listed as null, so that the checks of a task can be counted too.
  const posted = (path: string) =>
    sent.filter(({ url }) => url.endsWith(path)).map(({ body }) => JSON.parse(String(body ?? "null")));
  return { posted, state: globalThis.reduxStore!.getState() };
}

it("refreshes answers, then pages, then shows the fresh page", async () => {
  // The first check finds the task running and the second finds it finished, so two of the three
  // allowed are made.
  const states = ["RUNNING", "FINISHED"];
  const { posted } = await refresh({
    "/caches/init": () => json({ uid: "7", state: "RUNNING" }),
    "/tasks/7": () => json({ state: states.shift() }),
    "/varnish/ban": () => empty(),
  });
  expect(posted("/caches/init")).toEqual([{ cacheName: "", uris: [btoa("/a"), btoa("/c/k%C3%BCche")] }]);
  expect(posted("/tasks/7")).toHaveLength(2);
  // `/a` is not among them: this step takes the pages that `Cache` has collected, not the paths
  // given to `initCache`.
  expect(posted("/varnish/ban")).toEqual([{ uris: ["/rest/mobile/v2/initialData", "/c/küche"] }]);
  expect(reload).toHaveBeenCalledOnce();
});

// Where each check fails, no state is ever read, so the message is the one from the failed check
// and not the one about a cache that isn't empty yet. A start that answers FINISHED goes to the
// pages without any check.
it.each([
  ["the start is refused", { "/caches/init": () => empty(403) }, "Das hat nicht geklappt."],
  [
    "the task never ends",
    { "/caches/init": () => json({ uid: "7" }), "/tasks/7": () => json({ state: "RUNNING" }) },
    "Der Cache ist noch nicht leer.",
  ],
  [
    "the last check fails",
    { "/caches/init": () => json({ uid: "7" }), "/tasks/7": () => empty(404) },
    "Das hat nicht geklappt.",
  ],
  [
    "the pages can't be refreshed",
    { "/caches/init": () => json({ uid: "7", state: "FINISHED" }), "/varnish/ban": () => empty(403) },
    "Das hat nicht geklappt.",
  ],
])("tells it and stops waiting when %s", async (_case, answers, text) => {
  const { state } = await refresh(answers);
  expect(state.caches).toEqual({ clearSiteCacheLoading: false, clearSiteVarnishLoading: false });
  expect(JSON.stringify(state.modal.content)).toContain(text);
  expect(reload).not.toHaveBeenCalled();
});

it.each([
  // A reload would call off the page that is on its way, and show the server-error page again.
  ["in the browser", false, "", "/", 0],
  ["in the phone app", true, "", "#", 1],
  ["in the browser, for who has paid", false, "4711", "/checkout/close", 0],
  ["in the phone app, for who has paid", true, "4711", "#", 1],
])("opens the shop anew after an outage %s", async (_, isNative, orderCode, address, reloads) => {
  setEnvironment({ isNative });
  if (orderCode) storeOrderCode(orderCode);
  const replace = vi.fn();
  const changeAddress = vi.spyOn(window.history, "replaceState").mockReturnValue();
  vi.stubGlobal("location", { href: "https://shop.test/error/500", replace, reload });
  answerRequests(() => json({ csrfToken: "t" }));
  await globalThis.reduxStore?.dispatch(PollingAction());
  vi.runAllTimers();
  expect(replace).toHaveBeenCalledExactlyOnceWith(address);
  expect(reload).toHaveBeenCalledTimes(reloads);
  // In the app the address is just "#", so who has paid gets the closing page through the hash.
  const changed = isNative && orderCode ? [[null, "", "#/checkout/close"]] : [];
  expect(changeAddress.mock.calls).toEqual(changed);
  removeOrderCode();
});
