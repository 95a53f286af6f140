/*
 * Checks when the top bar shows the cookie notice, that closing it lasts beyond the current
 * rendering, and where the bar is absent altogether. Each case renders TopBar with cookieNotice
 * switched on, so a missing notice has another cause than the feature switch.
 */
import { showInShop } from "@app/testing/showInShop";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { beforeEach, expect, it, vi } from "vitest";
import { TopBar } from "./TopBar";

const showTopBar = (appName = "dornvale") =>
  showInShop(<TopBar />, { config: testConfig({ appName }, ["cookieNotice"]) }).page;

// Cookie and address outlive a single test. The expiry date in the past deletes the cookie,
// without which a notice closed in one test would be missing in the next.
beforeEach(() => {
  // biome-ignore lint/suspicious/noDocumentCookie: a new visitor's browser
  document.cookie = "vok__discard-cookie-bar=;expires=Thu, 01 Jan 1970 00:00:00 GMT;path=/";
  window.history.replaceState(null, "", "/");
});

it("says that the shop uses cookies until the customer has closed the notice", () => {
  vi.useFakeTimers();
  const page = showTopBar();
  update(() => page.querySelector<HTMLElement>(".cookiebar__close")?.click());
  expect(page.querySelector(".topbar-leave .cookiebar")).not.toBeNull();
  // As long as LEAVE_TIME in TopBar: until then the notice is still in the page with its leaving
  // class, afterwards it is gone.
  update(() => vi.advanceTimersByTime(300));
  vi.useRealTimers();
  expect(page.querySelector(".cookiebar")).toBeNull();
  expect(document.cookie).toContain("vok__discard-cookie-bar=true");
  // A second rendering starts with fresh state, so only the cookie can keep the notice away.
  expect(showTopBar().querySelector(".cookiebar")).toBeNull();
});

it.each([
  ["the phone app", "pellaro-native", "/"],
  ["a step of the checkout", "pellaro", "/checkout/payment"],
  ["the page of a shop that is down", "pellaro", "/error/500"],
])("says nothing in %s", (_place, appName, path) => {
  window.history.replaceState(null, "", path);
  expect(showTopBar(appName).querySelector(".topbar")).toBeNull();
});
