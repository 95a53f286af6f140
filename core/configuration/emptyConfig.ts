import { type Config, readSetting } from "./configuration";

/** The configuration before the start has merged the tables: no setting is there and no feature is on. */
export const emptyConfig: Config = {
  finalConfig: {},
  isVok: false,
  isSndr: false,
  isPllr: false,
  get(path) {
    return readSetting(this.finalConfig, path);
  },
  set: () => undefined,
  route: (name, fallback) => fallback || name,
  supports: () => false,
  supportsFeatureCode: () => false,
};
