/*
 * Drives createRenderers with real worker threads that run a small script from a data: address in
 * place of the built renderer. The page's address tells the script what to do: crash, report a
 * failure of the back end, stay silent, or send the address back as markup with the thread's id as
 * status. That makes load, time limits and crashes repeatable without drawing a page.
 */
import { expect, it, onTestFinished, vi } from "vitest";
import { BackEndFailure } from "./BackEndFailure";
import { createRenderers, PAGES_AT_ONCE } from "./renderers";

/** A renderer that is slow to start, and does what the address says. */
const script = (startTime: number) =>
  new URL(
    `data:text/javascript,${encodeURIComponent(`
      import { parentPort, threadId } from "node:worker_threads";
      parentPort.on("message", ({ id, request: { url } }) => {
        if (url === "/crash") throw new Error("Crash");
        const failure = new Error("Gone");
        if (url === "/gone") return parentPort.postMessage({ id, failure, isOfBackEnd: true });
        if (url !== "/never") parentPort.postMessage({ id, page: { markup: url, status: threadId } });
      });
      setTimeout(() => parentPort.postMessage("ready"), ${startTime});
    `)}`,
  );

/**
 * Each test gets renderers of its own, which are stopped at its end even if a page is still
 * unanswered.
 */
function start({ count = 1, timeLimit = 60_000, startTime = 0 } = {}) {
  const renderers = createRenderers({ script: script(startTime), count, timeLimit });
  onTestFinished(async () => void (await renderers.stop()));
  return (url: string) => renderers.render({ hostname: "shop.test", url, hostSettings: {} });
}

it("fills all renderers, and turns the next visitor away without letting them wait", async () => {
  const render = start({ count: 2 });
  // With two threads these are 2 × 24 = 48 pages, none of them awaited yet, so the next one finds
  // both threads full.
  const taken = Array.from({ length: 2 * PAGES_AT_ONCE }, (_, index) => render(`/${index}`));

  // The race goes to whatever settles first. The refusal can only win if it comes before any of
  // the 48 pages is done.
  await expect(Promise.race([render("/more"), ...taken])).rejects.toThrow("busy");
  const pages = await Promise.all(taken);
  expect(pages.map(({ markup }) => markup)).toEqual(taken.map((_, index) => `/${index}`));
  expect((await render("/again")).markup).toBe("/again");
});

it("counts the time from when the renderer is ready, and keeps it after a late page", async () => {
  // Starting takes 1500 ms and a page may take 1000: if the time ran from the request, the first
  // page would already be late.
  const render = start({ timeLimit: 1000, startTime: 1500 });
  const first = await render("/");

  await expect(render("/never")).rejects.toThrow("longer than");
  // The status is the thread's id, so equality shows that the same thread goes on after the late
  // page.
  expect(await render("/")).toEqual(first);
});

it("tells a page that the back end has failed from all others", async () => {
  const render = start();
  // An error loses its own class on the way between threads; the flag isOfBackEnd is what the
  // script sends along to tell it.
  await expect(render("/gone")).rejects.toBeInstanceOf(BackEndFailure);
});

it("tells the pages of a renderer that has crashed, and starts another", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const render = start();

  // Both pages share the only thread, so the crash takes the silent one down as well, long before
  // its limit of 60 seconds.
  const lost = await Promise.allSettled([render("/never"), render("/crash")]);
  expect(lost.map(({ status }) => status)).toEqual(["rejected", "rejected"]);
  expect((await render("/")).markup).toBe("/");
});
