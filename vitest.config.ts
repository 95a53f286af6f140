import { defineConfig } from "vitest/config";
import { importNames } from "./folders.ts";

export default defineConfig({
  resolve: { alias: importNames },
  test: {
    projects: [
      {
        extends: true,
        test: {
          name: "unit",
          include: ["{app,core,dorn-shared-components,valdra,www,sandbox}/**/*.test.{ts,tsx}"],
          environment: "happy-dom",
          setupFiles: ["./core/testing/setup.ts"],
          restoreMocks: true,
          unstubGlobals: true,
          // A busy machine is slow to load a test's modules.
          testTimeout: 20_000,
        },
      },
      {
        extends: true,
        test: {
          name: "journeys",
          include: ["journeys/**/*.test.ts"],
          environment: "node",
          testTimeout: 60_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
