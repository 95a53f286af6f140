import { createRequire } from "node:module";
import type { AxeResults } from "axe-core";
import type { Page } from "playwright-core";

declare global {
  var axe: { run(selector: string): Promise<AxeResults> };
}

/** What keeps people from reading or using a part of a page: the broken rules, and the elements that break them. */
export async function seriousBarriers(page: Page, selector = "html") {
  await page.addScriptTag({ path: createRequire(import.meta.url).resolve("axe-core") });
  const { violations } = await page.evaluate((selector) => globalThis.axe.run(selector), selector);
  return violations
    .filter(({ impact }) => impact === "serious" || impact === "critical")
    .map(({ id, nodes }) => [id, nodes.map(({ html }) => html)]);
}
