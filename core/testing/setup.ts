import type { Env } from "@core/environment";
import { beforeEach } from "vitest";

const mobileWeb: Env = { isNative: false, isSSR: false, isSSRClient: false, isMobile: true, isWeb: true };

/** Every test starts as the mobile web shop; `setEnvironment` changes the setting. */
beforeEach(() => {
  globalThis.vokCore = { Env: { ...mobileWeb } };
  globalThis.reduxStore = undefined;
});
