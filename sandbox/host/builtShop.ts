import { createRenderers } from "@www/server/renderers";
import { readWebBuild } from "@www/server/webBuild";

const dist = new URL("../../dist/", import.meta.url);

/** The shop as `npm run build` has left it. */
export function builtShop(rendererCount: number) {
  return {
    build: readWebBuild(new URL("web/", dist)),
    // A machine that runs all journeys at once is slow.
    renderers: createRenderers({
      script: new URL("server/renderer.mjs", dist),
      count: rendererCount,
      timeLimit: 30_000,
    }),
  };
}
