/*
 * Runs setMessage against a started store with faked HTTP answers, once to a saved text and once
 * to a refusal. Before each test the store is built anew, a Cache made from its configuration is
 * put on the global vokCore, and a dialog is opened, so that a test can see whether the action
 * closes or replaces it.
 */
import { openModal } from "@app/actions/modal";
import type { ShopStore } from "@app/store/configureStore";
import { startedStore } from "@app/testing/startedStore";
import { Cache } from "@core/Cache";
import { answerRequests, json } from "@core/testing/answerRequests";
import { beforeEach, expect, it } from "vitest";
import { setMessage } from "./messages";

const message = { key: "mobile.hello", message: "Hallo", context: "CLIENT_MOBILE" } as const;

let store: ShopStore;
beforeEach(() => {
  store = startedStore();
  globalThis.vokCore.Cache = new Cache(store.getState().config);
  store.dispatch(openModal({ title: "Message-Key" }));
});

it("saves an edited text, closes its editor and has the caches refreshed", async () => {
  const sent = answerRequests(() => json({ success: true, data: "csrf" }));
  const saving = store.dispatch(setMessage(message));
  expect(store.getState().messages.setMessageLoading).toBe(true);
  await saving;
  // The CSRF token is fetched first, at index 0, so the PUT is the second request.
  expect(sent[1]).toMatchObject({
    method: "PUT",
    url: "https://shop.test/m/mobile/at/v1/messages",
    body: JSON.stringify(message),
  });
  expect(store.getState()).toMatchObject({
    messages: { setMessageLoading: false },
    modal: { open: false },
    caches: { clearSiteCacheLoading: true },
  });
  expect(globalThis.vokCore.Cache?.getSiteVarnishUrls()).toContain(location.pathname);
});

it("tells an editor why a text was not saved", async () => {
  const errors = [{ message: "Too long" }];
  answerRequests(({ method }) =>
    method === "PUT" ? json({ success: false, errorDetails: { errors } }) : json("csrf"),
  );
  await store.dispatch(setMessage(message));
  expect(store.getState().messages.setMessageLoading).toBe(false);
  // Still open, but the title is no longer "Message-Key": the dialog with the failure has taken
  // the editor's place.
  expect(store.getState().modal).toMatchObject({ open: true, title: null });
  expect(store.getState().caches.clearSiteCacheLoading).toBe(false);
});
