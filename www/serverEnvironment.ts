import { version } from "./version";

// The shop's modules read the flags while they load, so this module comes before all of them.
globalThis.vokCore = {
  Env: { isNative: false, isSSR: true, isSSRClient: false, isMobile: true, isWeb: true },
};
globalThis.VERSION = version;
