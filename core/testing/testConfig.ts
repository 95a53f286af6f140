import { type Config, readSetting, type SettingsSection } from "@core/configuration/configuration";

/** A configuration object of fixed settings; `features` are names or full codes that are switched on. */
export function testConfig(settings: SettingsSection = {}, features: string[] = []): Config {
  return {
    finalConfig: settings,
    isVok: true,
    isSndr: false,
    isPllr: false,
    get: (path) => readSetting(settings, path),
    set: () => undefined,
    route: (name, fallback) => fallback || name,
    supports: (feature) => features.includes(feature),
    supportsFeatureCode: (code) => features.includes(code),
  };
}
