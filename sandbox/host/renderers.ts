import type { PageRequest, RenderedPage } from "@www/server";
import { Piscina } from "piscina";

/** A page that takes longer is served without its markup; the browser then draws it by itself. */
const LONGEST_RENDERING = 10_000;

export interface Renderers {
  render(request: PageRequest): Promise<RenderedPage>;
  close(): Promise<void>;
}

/** Threads that render pages. The shop keeps globals, so each draws one page at a time. */
export function createRenderers(): Renderers {
  const pool = new Piscina<PageRequest, RenderedPage>({
    filename: new URL("./renderWorker.mjs", import.meta.url).href,
    minThreads: 1,
    maxThreads: 2,
  });
  // A thread that can't start; the pages that wait for it are told too.
  pool.on("error", console.error);
  return {
    render: (request) => pool.run(request, { signal: AbortSignal.timeout(LONGEST_RENDERING) }),
    close: () => pool.close({ force: true }),
  };
}
