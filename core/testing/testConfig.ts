import type { Config, SettingsSection } from "@core/configuration/configuration";
import { emptyConfig } from "@core/configuration/emptyConfig";

/** A configuration object of fixed settings; `features` are names or full codes that are switched on. */
export function testConfig(settings: SettingsSection = {}, features: string[] = []): Config {
  return {
    ...emptyConfig,
    finalConfig: settings,
    isVok: true,
    supports: (feature) => features.includes(feature),
    supportsFeatureCode: (code) => features.includes(code),
  };
}
