/*
 * Plays through what a page does when modules fail to load: reload once, or show the error dialog.
 * Each opened page gets a fresh store and registers its recovery anew, while what is remembered of
 * a reload outlives the page. Fake timers decide when that memory ends, and the faked answers
 * stand for the state of the shop.
 */
import { startedStore } from "@app/testing/startedStore";
import { loadModule } from "@core/loadModule";
import { answerRequests, empty } from "@core/testing/answerRequests";
import { setEnvironment } from "@core/testing/setEnvironment";
import { send } from "@core/transport/send";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { recoverMissingModules } from "./missingModules";

const MINUTE = 60_000;
const messages = {
  "mobile.error.500.headLine1": "Back soon",
  "mobile.error.500.subHeader1": "We are working.",
  "mobile.error.500.subHeader2": "Try again.",
};

/**
 * Counts on through all tests, so no two pages share an address.
 */
let pages = 0;
let reload: ReturnType<typeof vi.spyOn>;

/** A page as its start leaves it; the session is still the one of the page before. */
function openPage() {
  window.history.replaceState(null, "", `/page-${++pages}`);
  const store = startedStore(messages);
  recoverMissingModules(store);
  return {
    /** What the dialog says once everything has settled. */
    async lackModules(count = 1) {
      const missing = () => Promise.reject(new TypeError("Failed to fetch dynamically imported module"));
      const modules = Array.from({ length: count }, () => loadModule(missing));
      // A missing module gives undefined and does not reject, so callers need no catch of their
      // own.
      expect(await Promise.all(modules)).toEqual(modules.map(() => undefined));
      await vi.advanceTimersByTimeAsync(10);
      // False while no dialog is open, otherwise its title.
      return store.getState().modal.open && store.getState().modal.title;
    },
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockReturnValue();
  reload = vi.spyOn(window.location, "reload").mockReturnValue();
  answerRequests(() => empty());
});
afterEach(async () => {
  // Lets the timer of each opened page run out while the clock is still fake, so that nothing of
  // it reaches the next test.
  await vi.advanceTimersByTimeAsync(MINUTE);
  vi.useRealTimers();
});

it("reloads once for all that is missing, then tells the customer, and reloads again after a later release", async () => {
  // Three failures at once still lead to a single reload, and no dialog opens.
  expect(await openPage().lackModules(3)).toBe(false);
  expect(reload).toHaveBeenCalledOnce();

  const reloaded = openPage();
  // The reload is remembered from the page before, so this one shows the dialog instead.
  expect(await reloaded.lackModules(3)).toBe("Back soon");
  expect(reload).toHaveBeenCalledOnce();

  // After a minute the page counts as recovered and the memory is dropped, so the next failure may
  // reload again.
  await vi.advanceTimersByTimeAsync(MINUTE);
  await reloaded.lackModules();
  expect(reload).toHaveBeenCalledTimes(2);
});

it.each([
  ["does not answer", () => Promise.reject(new TypeError("Failed to fetch"))],
  ["is being repaired", () => empty(503)],
])("keeps the page and tells the customer while the shop %s", async (_, answer) => {
  answerRequests(answer);
  expect(await openPage().lackModules()).toBe("Back soon");
  expect(reload).not.toHaveBeenCalled();
});

it("reloads the phone app, which has its files with it, without asking", async () => {
  setEnvironment({ isNative: true });
  // Would keep a web page from reloading; here it must not even be asked.
  const sent = answerRequests(() => empty(503));
  await openPage().lackModules();
  expect(reload).toHaveBeenCalledOnce();
  expect(sent).toEqual([]);
});

it("waits with the reload for what the customer is sending, and for what follows it", async () => {
  const answers: (() => void)[] = [];
  // Holds every POST open until the test releases it, while other requests are answered at once.
  answerRequests(({ method }) =>
    method === "POST" ? new Promise((resolve) => answers.push(() => resolve(empty()))) : empty(),
  );
  const post = () => send({ method: "POST", url: "https://shop.test/login" });
  // The second request starts only when the first has been answered.
  void post().then(post);

  const page = openPage();
  await page.lackModules();
  // In the first round one request is open, and its answer starts the second. In the next round
  // two have been sent, and only after the last answer may the page reload.
  for (const count of [1, 2]) {
    expect(answers).toHaveLength(count);
    expect(reload).not.toHaveBeenCalled();
    answers.at(-1)?.();
    await vi.advanceTimersByTimeAsync(10);
  }
  expect(reload).toHaveBeenCalledOnce();
});
