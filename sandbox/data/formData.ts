/*
 * Builds the choices that an address form offers in one country's shop: countries, salutations,
 * telephone codes and titles. The country code gives the language, and the language gives both the
 * salutations and the names of the countries, which come from `Intl` rather than from a table
 * here.
 */
import type { FormData } from "@core/locale/locale";
import { type CountryCode, languageOf } from "./countries";

/**
 * The keys serve twice, as the list of countries to choose from and as ids of the telephone codes,
 * so a new entry appears in both.
 */
const phoneCodes = {
  AT: "+43",
  BE: "+32",
  CH: "+41",
  CZ: "+420",
  DE: "+49",
  DK: "+45",
  FR: "+33",
  HR: "+385",
  HU: "+36",
  IT: "+39",
  LI: "+423",
  LU: "+352",
  NL: "+31",
  PL: "+48",
  RO: "+40",
  SE: "+46",
  SI: "+386",
  SK: "+421",
};

/**
 * Keyed by language, not by country: "at", "ch" and "de" all come to "de" and share one entry.
 */
const salutations: Record<string, { female: string; male: string }> = {
  cs: { female: "Paní", male: "Pan" },
  de: { female: "Frau", male: "Herr" },
  hr: { female: "Gospođa", male: "Gospodin" },
  hu: { female: "Hölgy", male: "Úr" },
  sk: { female: "Pani", male: "Pán" },
  sl: { female: "Gospa", male: "Gospod" },
  sv: { female: "Fru", male: "Herr" },
};

const titles = [
  { code: "DR", name: "Dr." },
  { code: "PROF", name: "Prof." },
  { code: "PROF_DR", name: "Prof. Dr." },
  { code: "MAG", name: "Mag." },
  { code: "ING", name: "Ing." },
  { code: "DI", name: "Dipl.-Ing." },
];

/** The choices of address forms, in the country's language and with the country itself first. */
export function formDataOf(country: CountryCode): FormData {
  const language = languageOf(country);
  const names = new Intl.DisplayNames([language], { type: "region" });
  // Country codes are in small letters, the keys of `phoneCodes` in capitals; without this, the
  // country would not be found and put first.
  const own = country.toUpperCase();
  const { female, male } = salutations[language] ?? { female: "Ms", male: "Mr" };

  // For "at", comparing AT with BE gives 0 - 1 = -1, so AT goes first; two foreign countries give
  // 0 and fall through to their names. The telephone codes are not sorted and stay in the order of
  // their table.
  return {
    countries: Object.keys(phoneCodes)
      .map((isoCode) => ({ isoCode, name: names.of(isoCode) ?? isoCode }))
      .sort(
        (a, b) =>
          Number(b.isoCode === own) - Number(a.isoCode === own) || a.name.localeCompare(b.name, language),
      ),
    genders: [
      { id: "FEMALE", jsonText: female },
      { id: "MALE", jsonText: male },
    ],
    phoneCountryCodes: Object.entries(phoneCodes).map(([id, code]) => ({ id, code })),
    titles,
  };
}
