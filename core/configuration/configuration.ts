import { valueAt } from "@core/values/valueAt";
import type { Settings } from "./settings";

/** A section of a table sets any part of the settings. */
export type SettingsSection = DeepPartial<Settings>;

type DeepPartial<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? { [Key in keyof Value]?: DeepPartial<Value[Key]> }
    : Value;

/** `general` for every profile, and a section for each country, or country and suffix ("at-d"). */
export interface ConfigurationTable {
  general: SettingsSection;
  [section: string]: SettingsSection | { 404: unknown };
}

/** The type of the value at a dotted path; unknown where the settings do not name the path. */
export type SettingAt<Path extends string, Within = Settings> = Path extends `${infer Key}.${infer Rest}`
  ? Key extends keyof NonNullable<Within>
    ? SettingAt<Rest, NonNullable<Within>[Key]>
    : Within extends Record<number, infer Entry>
      ? Key extends `${number}`
        ? SettingAt<Rest, Entry>
        : unknown
      : unknown
  : Path extends keyof NonNullable<Within>
    ? NonNullable<Within>[Path] | undefined
    : unknown;

/** The configuration object of state and context. */
export interface Config {
  /** The merged settings of the active profile. */
  finalConfig: SettingsSection;
  isVok: boolean;
  isSndr: boolean;
  isPllr: boolean;
  get<Path extends string>(path: Path): SettingAt<Path>;
  set(path: string, value: unknown): void;
  /** The country's word for a path segment. */
  route(name: string, fallback?: string): string;
  /** Whether the back end has switched a feature on for this setting. */
  supports(feature: string): boolean;
  supportsFeatureCode(code: string): boolean;
}

/** Reads a dotted path; the settings' type names what lies there. */
export function readSetting<Path extends string>(settings: SettingsSection, path: Path): SettingAt<Path> {
  return valueAt(settings, path) as SettingAt<Path>;
}
