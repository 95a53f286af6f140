import { minBy } from "es-toolkit";
import { RendererThread } from "./RendererThread";
import type { PageRequest, RenderedPage } from "./render";

export interface Renderers {
  /** Rejects at once when all are busy, and when the page is late. */
  render(request: PageRequest): Promise<RenderedPage>;
  /** Resolves when all are ready. Without it, each starts with its first page. */
  start(): Promise<unknown>;
  stop(): Promise<unknown>;
}

interface RenderersOptions {
  /** The built renderer.ts. */
  script: URL;
  count: number;
  /** Milliseconds that a page may take. */
  timeLimit: number;
}

/** They load side by side and are drawn in turn, the last of them within a second. */
export const PAGES_AT_ONCE = 24;

/** Threads that render pages. */
export function createRenderers({ script, count, timeLimit }: RenderersOptions): Renderers {
  const threads = Array.from({ length: count }, () => new RendererThread(script));
  return {
    async render(request) {
      const thread = minBy(threads, ({ pages }) => pages);
      if (!thread || thread.pages >= PAGES_AT_ONCE) throw new Error("All renderers are busy");
      return thread.render(request, timeLimit);
    },
    start: () => Promise.all(threads.map((thread) => thread.start())),
    stop: () => Promise.all(threads.map((thread) => thread.stop())),
  };
}
