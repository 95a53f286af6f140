/*
 * Feeds made-up build output to the weighing of the first load, with sizes chosen just below and
 * above its limit.
 */
import { randomBytes } from "node:crypto";
import { expect, it } from "vitest";
import { weighFirstLoad } from "./firstLoad.mjs";

/** A chunk of one module that no packing makes smaller than this. */
function chunk(name: string, kilobytes: number) {
  // Base64 spends a character on six random bits, so gzip brings the text back to roughly the
  // given kilobytes.
  const code = `log("${randomBytes(kilobytes * 1000).toString("base64")}");`;
  return { type: "chunk", fileName: `assets/${name}.js`, code, modules: { [`app/${name}.ts`]: { code } } };
}

const page = {
  fileName: "index.html",
  source: '<script src="/assets/start.js"><link href="/assets/shop.js">',
};

// 20 and 170 stay below 200; checkout would make it 290.
it("counts only what the start page names", () => {
  const files = [page, chunk("start", 20), chunk("shop", 170), chunk("checkout", 100)];
  expect(weighFirstLoad(files).isTooLarge).toBe(false);
});

// Together 205, so the list appears without withModules.
it("refuses more than 200 kB, and names the largest modules first", () => {
  const { isTooLarge, report } = weighFirstLoad([page, chunk("start", 20), chunk("shop", 185)]);
  expect(isTooLarge).toBe(true);
  expect(report.match(/\w+\.ts/g)).toEqual(["shop.ts", "start.ts"]);
});
