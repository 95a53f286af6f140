import { createRequire } from "node:module";
import type { Env } from "@core/environment";
import { afterAll, beforeEach, vi } from "vitest";

const mobileWeb: Env = { isNative: false, isSSR: false, isSSRClient: false, isMobile: true, isWeb: true };

/** Every test starts as the mobile web shop without a network; `setEnvironment` changes the setting. */
beforeEach(() => {
  globalThis.vokCore = { Env: { ...mobileWeb } };
  globalThis.reduxStore = undefined;
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("A test answers its requests itself.")));
});

/** The test page would follow a link by opening a window, even before the shop's handlers have had their say. */
if (globalThis.HTMLAnchorElement) {
  HTMLAnchorElement.prototype.dispatchEvent = HTMLElement.prototype.dispatchEvent;
}

/** What a test has begun to load must not arrive when its page has gone. */
afterAll(() => vi.dynamicImportSettled());

/** The test page's document is too simple for the sanitiser: it works on a complete one, made when needed. */
vi.mock("dompurify", async (importOriginal) => {
  const { default: createPurifier } = await importOriginal<typeof import("dompurify")>();
  const require = createRequire(import.meta.url);
  return { default: () => createPurifier(new (require("jsdom").JSDOM)("").window) };
});
