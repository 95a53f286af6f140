/*
 * Tries the lock helpers against three replacements for the browser's lock manager: one refuses,
 * one never grants, one grants at once. Each test installs its own through `shareLocks`, while the
 * shortened time limit keeps a lock that never comes from holding up the run.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { logInBeforeTabs, renewInOneTab, whenTabsLoggedIn } from "./tabLocks";

type Request = (name: string, options: LockOptions, run: (lock: object) => unknown) => Promise<unknown>;

const shareLocks = (request: Request) => vi.stubGlobal("navigator", { ...navigator, locks: { request } });

const denied: Request = () => Promise.reject(new DOMException("", "SecurityError"));

/** Another tab has it, and gives it back to nobody. */
const kept: Request = (_name, { signal }) =>
  new Promise((_resolve, reject) => signal?.addEventListener("abort", () => reject(signal.reason)));

const granted: Request = async (_name, _options, run) => run({});

// The helpers' five seconds shrink to one timer tick; without this, `kept` would reject only after
// the full wait.
beforeEach(() => {
  vi.spyOn(AbortSignal, "timeout").mockImplementation(() => {
    const patience = new AbortController();
    setTimeout(() => patience.abort(), 0);
    return patience.signal;
  });
});

// A renewal is missing from the second row because it is skipped there, as the last test shows.
it.each([
  ["denies", denied, [renewInOneTab, logInBeforeTabs]],
  ["does not get back from another tab", kept, [logInBeforeTabs]],
  ["grants", granted, [renewInOneTab, logInBeforeTabs]],
])(
  "renews and logs in once with a lock that the browser %s, and tells what goes wrong",
  async (_how, request, tasks) => {
    shareLocks(request);
    for (const underLock of tasks) {
      // The second run rejects inside the task. Exactly two calls prove that this failure is
      // passed on, not mistaken for a refused lock and started again.
      const task = vi.fn().mockResolvedValueOnce(undefined).mockRejectedValueOnce("refused");
      await underLock(task);
      await expect(underLock(task)).rejects.toBe("refused");
      expect(task).toHaveBeenCalledTimes(2);
    }
  },
);

it("takes no tab for one that logs in where the browser denies locks", async () => {
  shareLocks(denied);
  await expect(whenTabsLoggedIn()).resolves.toBe(false);
});

it("leaves a renewal to the tab that does not end its own", async () => {
  shareLocks(kept);
  const renew = vi.fn();
  await renewInOneTab(renew);
  expect(renew).not.toHaveBeenCalled();
});
