/*
 * Checks where push messages lead and how the phone is subscribed and unsubscribed. The first
 * tests call needsRedirect directly or run getNotificationCms with a memory history and look at
 * the path afterwards. The later ones put a fake phone on the dornPhone global, move the clock by
 * hand and read the last request and the push state.
 */
import { startedStore } from "@app/testing/startedStore";
import { actionTypeEnhancer } from "@core/history/enhancedHistory";
import { answerRequests, empty, json } from "@core/testing/answerRequests";
import { createMemoryHistory } from "history";
import { afterEach, expect, it, vi } from "vitest";
import { getNotificationCms, needsRedirect } from "./notifications";
import { initPushNotificationsAction, subscribeAction, unsubscribeAction } from "./pushNotifications";

// Fake timers left on would stall each later test that waits for a timeout.
afterEach(() => vi.useRealTimers());

// The last three rows show that a code stays a single path segment: slashes, question marks,
// hashes and percent signs are encoded and cannot lead to another route.
it.each([
  [{ className: "RESTProductDTO", code: "12" }, "/p/12"],
  [{ className: "RESTThemesDTO" }, "/themes"],
  [{ className: "RESTThemeDTO", code: "oak" }, "/themes/oak"],
  [{ className: "RESTCmsLinkComponentDTO", url: "https://other.test//a" }, "https://other.test//a"],
  [{ className: "RESTCmsLinkComponentDTO", url: "///other.test//a" }, "/other.test/a"],
  [{ code: "sale" }, "/c/sale"],
  [{ className: "RESTProductDTO", code: "../account/x?y#z" }, "/p/..%2Faccount%2Fx%3Fy%23z"],
  [{ className: "RESTThemeDTO", code: "oak/ash" }, "/themes/oak%2Fash"],
  [{ code: "100%" }, "/c/100%25"],
])("leads from %o to %s", (target, route) => {
  expect(needsRedirect(target)).toBe(route);
});

// In the second row the back end answers well, but the code makes needsRedirect throw, which
// counts as failed. In the third there is no answer at all, so the path stays and the dialog
// opens.
it.each([
  ["an unknown message", () => empty(404), "/error/404", false],
  ["a target that steps back", () => json({ success: true, data: { code: ".." } }), "/error/404", false],
  ["a lost connection", () => Promise.reject(new TypeError("Failed to fetch")), "/push/inbox", true],
])("tells of %s", async (_, answer, path, hasDialog) => {
  const store = startedStore();
  const history = actionTypeEnhancer(createMemoryHistory({ initialEntries: ["/push/inbox"] }));
  answerRequests(answer);
  await store.dispatch(getNotificationCms("1", history));
  expect([history.location.pathname, store.getState().modal.open]).toEqual([path, hasDialog]);
});

it("leaves alone who has gone on to another page before the target of a message is known", async () => {
  const history = actionTypeEnhancer(createMemoryHistory({ initialEntries: ["/push/inbox"] }));
  vi.stubGlobal("vokCore", { ...globalThis.vokCore, History: history });
  // Neither a found target nor a 404 may move the customer, so both answers are tried.
  for (const answer of [json({ success: true, data: { code: "sale" } }), empty(404)]) {
    answerRequests(() => answer);
    // Not awaited yet, so that the push to the cart happens while the request is still open.
    const opening = startedStore().dispatch(getNotificationCms("1", history));
    history.push("/cart");
    await opening;
    expect(history.location.pathname).toBe("/cart");
    history.push("/push/inbox");
  }
});

it("switches messages off although the phone never says that it has done so", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout"] });
  // Its unregister never calls back, so only the time limit of 5000 ms lets the request go out;
  // the clock is moved on by 10,000 ms.
  const push = { init: () => ({ on() {}, finish() {}, unregister() {} }) };
  vi.stubGlobal("dornPhone", { platformId: "android", device: { version: "14" }, push });
  const sent = answerRequests(() => Response.json({ success: true }));
  const store = startedStore();
  // Without this there is no plugin, and unsubscribing would end before it sends anything.
  store.dispatch(initPushNotificationsAction());
  await Promise.all([store.dispatch(unsubscribeAction()), vi.advanceTimersByTimeAsync(10_000)]);
  expect(sent.at(-1)).toMatchObject({ method: "DELETE", url: expect.stringMatching(/registration$/) });
  expect(store.getState().push).toMatchObject({ loading: false, enabled: false });
});

// The first question comes before any pause and ten pauses are allowed, so question 11 is the last
// that can succeed, after 10 × 2000 = 20,000 ms. At 12 the wait gives up.
it.each([
  [11, "a/b", "registration/IOS/a%2Fb", undefined],
  [12, "a/b", undefined, "Too many retries"],
  [1, "", undefined, undefined],
])(
  "on an iPhone that allows messages at question %i, with the id %j",
  async (allowedAt, deviceId, path, error) => {
    vi.useFakeTimers({ toFake: ["setTimeout"] });
    let questions = 0;
    vi.stubGlobal("dornPhone", {
      platformId: "ios",
      notificationPermission: { isEnabled: async () => ++questions >= allowedAt },
    });
    const sent = answerRequests(() => Response.json({ success: true }));
    const store = startedStore();
    // Logs the customer in; subscribeAction does nothing for a guest.
    store.dispatch({ type: "CHECK_SESSION_SUCCESS" });
    store.dispatch({ type: "INIT_PUSH_DEVICE_ID_SUCCESS", data: deviceId });

    await Promise.all([store.dispatch(subscribeAction()), vi.advanceTimersByTimeAsync(20_000)]);
    expect(sent.at(-1)?.url.split("/gush/")[1]).toBe(path);
    expect(store.getState().push.error?.message).toBe(error);
  },
);
