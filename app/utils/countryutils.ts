/*
 * Looks up a country's name in the locale's form data and the shop's dialling code in a message of
 * pairs. Codes match whatever their case, and what is not found gives an empty string.
 */
import type { Config } from "@core/configuration/configuration";
import type { Locale } from "@core/locale/locale";

export function getCountryNameByIso(locale: Locale, isoCode: string): string {
  // Of several entries with the same code the last one wins.
  const country = locale.formData?.countries?.findLast((entry) => isSameCode(entry.isoCode, isoCode));
  return country?.name ?? "";
}

/** The dialling code of the shop's country. */
export function getPhoneCountryCode(locale: Locale, config: Config, key: string): string {
  const pairs = locale.messages?.[`mobile.${key}`];
  if (!Array.isArray(pairs)) return "";
  return pairs.find(([country]) => isSameCode(country, config.get("countryCode")))?.[1] ?? "";
}

function isSameCode(first?: string | null, second?: string | null): boolean {
  return first?.toLowerCase() === second?.toLowerCase();
}
