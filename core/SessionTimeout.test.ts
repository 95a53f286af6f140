/*
 * Checks with fake timers that a renewed session postpones the reload.
 */
import { configureStore } from "@app/store/configureStore";
import { afterEach, expect, it, vi } from "vitest";
import { SessionTimeout } from "./SessionTimeout";
import { testConfig } from "./testing/testConfig";

afterEach(() => {
  vi.useRealTimers();
});

it("starts the page anew one second after the session that was renewed last", () => {
  vi.useFakeTimers();
  globalThis.reduxStore = configureStore({ config: testConfig({ sessionTimeout: 1800 }) });
  const timeout = new SessionTimeout();
  // Keeps the test page from really reloading.
  const reload = vi.spyOn(timeout, "reload").mockReturnValue();

  timeout.reset();
  vi.advanceTimersByTime(10_000);
  timeout.reset();
  // 1800 + 1 seconds are 1,801,000 ms, so one is left. The first timer, had it survived, would
  // have fired after 1,791,000.
  vi.advanceTimersByTime(1_800_999);
  expect(reload).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(reload).toHaveBeenCalledOnce();
});
