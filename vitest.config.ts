import { defineConfig, type Plugin } from "vitest/config";
import { importNames } from "./folders.ts";

/** A lone worker of the "vmForks" pool would be handed all files at once, and run them in one page. */
const pageForEachFile: Plugin = {
  name: "page-for-each-file",
  configureVitest({ project: { config }, vitest }) {
    if ((config.maxWorkers ?? vitest.config.maxWorkers) === 1) config.isolate = true;
  },
};

export default defineConfig({
  resolve: { alias: importNames },
  test: {
    // A busy machine is slow, and patience costs nothing while all is well.
    testTimeout: 90_000,
    hookTimeout: 90_000,
    expect: { poll: { timeout: 15_000, interval: 20 } },
    setupFiles: ["./core/testing/patience.ts"],
    projects: [
      {
        extends: true,
        plugins: [pageForEachFile],
        test: {
          name: "unit",
          include: ["{app,core,dorn-shared-components,valdra}/**/*.test.{ts,tsx}"],
          environment: "happy-dom",
          // Each file has a page of its own in a process that stays, at a quarter of the cost. Threads could not
          // change their time zone.
          pool: "vmForks",
          vmMemoryLimit: "1GB",
          setupFiles: ["./core/testing/drawAtOnce.ts", "./core/testing/setup.ts"],
          restoreMocks: true,
          unstubGlobals: true,
        },
      },
      {
        extends: true,
        test: {
          name: "server",
          include: ["{www,sandbox,scripts}/**/*.test.{ts,tsx}"],
          environment: "node",
          restoreMocks: true,
          unstubGlobals: true,
        },
      },
      {
        extends: true,
        test: {
          name: "journeys",
          include: ["journeys/**/*.test.ts"],
          environment: "node",
          // The files of one process share its sandbox and its browser.
          isolate: false,
        },
      },
    ],
  },
});
