import { environmentFlags, readHostSettings } from "./hostSettings";
import { version } from "./version";

// The shop's modules read the flags while they load, so this module comes before all of them.
globalThis.vokCore = { Env: environmentFlags(readHostSettings().environment) };
globalThis.VERSION = version;
