/*
 * Drives `loadServedScreens` under fake timers with a module that fails twice and then loads. The
 * page's markup, the kind of failure and the answer of the shop decide between trying again at
 * once, reloading, showing a notice and giving up.
 */
import { answerRequests, empty } from "@core/testing/answerRequests";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { loadServedScreens } from "./loadScreens";

/**
 * The loader tells the two apart by the name `TimeoutError`: this one is tried again without a
 * pause, the other leads to a reload and a wait.
 */
const isLate = () => Promise.reject(new DOMException("Sofas: timeout exceeded", "TimeoutError"));
const isGone = () => Promise.reject(new TypeError("Failed to fetch dynamically imported module"));

it.each([
  ["is late", isLate, "<h1>Sofas</h1>", 0, 3],
  ["is gone after a release", isGone, "<h1>Sofas</h1>", 1, 3],
  ["leaves nothing to read", isLate, '<div class="app-loading-indicator"></div>', 0, 1],
])("lets a served page wait for a module that %s", async (_, fail, markup, reloads, tries) => {
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockReturnValue();
  const reload = vi.spyOn(window.location, "reload").mockReturnValue();
  answerRequests(() => empty());
  document.body.innerHTML = `<div id="react">${markup}</div>`;

  const screen = () => null;
  const loadScreen = vi
    .fn(async () => screen)
    .mockImplementationOnce(fail)
    .mockImplementationOnce(fail);
  const isReady = loadServedScreens(
    [{ path: "/sofas", component: Object.assign(screen, { loadScreen }) }],
    "/sofas",
    testConfig(),
  );
  // Room for two pauses of 10 seconds: a module that is gone is tried at 0, 10 and 20 seconds.
  await vi.advanceTimersByTimeAsync(30_000);
  await isReady;
  expect([reload.mock.calls.length, loadScreen.mock.calls.length]).toEqual([reloads, tries]);
});

it("says on a served page that its module is gone for good, and no more once it has come", async () => {
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockReturnValue();
  const reload = vi.spyOn(window.location, "reload").mockReturnValue();
  // Without the shop a reload would help nobody.
  let isShopThere = async () => empty(503);
  answerRequests(() => isShopThere());
  document.body.innerHTML = '<div id="react"><div class="app-container"><h1>Sofas</h1></div></div>';
  const words = () => document.querySelector("#react")?.textContent;

  const screen = () => null;
  const loadScreen = vi
    .fn(async () => screen)
    .mockImplementationOnce(isGone)
    .mockImplementationOnce(isGone);
  const routes = [{ path: "/sofas", component: Object.assign(screen, { loadScreen }) }];
  const isReady = loadServedScreens(routes, "/sofas", testConfig({ appName: "dornvale", countryCode: "de" }));
  // By now the tries at 0 and 10 seconds have failed, yet the notice stands there once. The third
  // try is due at 20 seconds.
  await vi.advanceTimersByTimeAsync(15_000);
  expect(words()).toBe("SofasWir sind in Kürze wieder da!Neu laden");

  let answer = (_response: Response) => {};
  // Keeps the answer to the button's request open until the test calls `answer`, after the module
  // has come.
  isShopThere = () => new Promise((resolve) => (answer = resolve));
  document.querySelector("button")?.click();
  await vi.advanceTimersByTimeAsync(10_000);
  await isReady;
  expect(words()).toBe("Sofas");
  // Nor does the answer to an earlier press reload a page that lives.
  answer(empty());
  await vi.advanceTimersByTimeAsync(1000);
  expect(reload).not.toHaveBeenCalled();
});
