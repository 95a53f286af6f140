/*
 * Runs two loads in one thread, each with globals of its own.
 */
import { setImmediate as laterOn } from "node:timers/promises";
import { expect, it } from "vitest";
import { withPageGlobals } from "./pageGlobals";

it("keeps the globals of pages apart that load at the same time", async () => {
  const load = (networkEffectiveType: string) =>
    withPageGlobals(fetch, async () => {
      const found = globalThis.vokCore.isReady;
      globalThis.vokCore.isReady = true;
      globalThis.vokCore.Env.networkEffectiveType = networkEffectiveType;
      // The pause lets both loads write before either reads again. With shared globals both would
      // find "4g", and the second would find isReady already set.
      await laterOn();
      return [found, globalThis.vokCore.Env.networkEffectiveType];
    });

  expect(await Promise.all([load("2g"), load("4g")])).toEqual([
    [undefined, "2g"],
    [undefined, "4g"],
  ]);
});
