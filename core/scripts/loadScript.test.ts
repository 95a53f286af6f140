/*
 * Checks that callers asking together get one script element between them, and that a later call
 * inserts another only after a failure.
 */
import { expect, test, vi } from "vitest";
import { loadScript } from "./loadScript";

test("callers share one load, and only a failed one is tried again", async () => {
  // One ending for each insertion: the first pair shares the error, the second pair the load, and
  // the third pair inserts nothing.
  const endings = ["error", "load"];
  const append = vi.spyOn(document.head, "append").mockImplementation((script) => {
    const ending = new Event(endings.shift()!);
    queueMicrotask(() => script instanceof HTMLElement && script.dispatchEvent(ending));
  });
  const loadTwice = () => Promise.allSettled([1, 2].map(() => loadScript("/service.js?key=secret")));

  const failure = { reason: new Error("The script /service.js could not be loaded.") };
  expect(await loadTwice()).toMatchObject([failure, failure]);
  expect(append).toHaveBeenCalledTimes(1);

  expect(await loadTwice()).toMatchObject([{ status: "fulfilled" }, { status: "fulfilled" }]);
  await loadTwice();
  expect(append).toHaveBeenCalledTimes(2);
});
