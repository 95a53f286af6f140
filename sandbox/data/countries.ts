import { countries as shopCountries } from "@www/tables/countries";

/** What the back end knows of each country beyond the shop's own table. */
const ownFacts = {
  at: { locale: "de-AT", dateFormat: "dd.MM.yyyy" },
  ch: { locale: "de-CH", dateFormat: "dd.MM.yyyy" },
  cz: { locale: "cs-CZ", dateFormat: "dd.MM.yyyy" },
  de: { locale: "de-DE", dateFormat: "dd.MM.yyyy" },
  hr: { locale: "hr-HR", dateFormat: "dd.MM.yyyy" },
  hu: { locale: "hu-HU", dateFormat: "yyyy.MM.dd." },
  se: { locale: "sv-SE", dateFormat: "yyyy-MM-dd" },
  si: { locale: "sl-SI", dateFormat: "dd.MM.yyyy" },
  sk: { locale: "sk-SK", dateFormat: "dd.MM.yyyy" },
};

export type CountryCode = keyof typeof ownFacts;

export function isCountryCode(text: string): text is CountryCode {
  return Object.hasOwn(ownFacts, text);
}

/** The `configuration` and the currency of the initial data. */
export function countryConfiguration(code: CountryCode) {
  const table: { currency: string; displayWarehouses?: boolean; trustedShopId?: string } =
    shopCountries[code];
  return {
    configuration: {
      country: code,
      dateFormat: ownFacts[code].dateFormat,
      displayWarehouses: String(table.displayWarehouses ?? false),
      trustedShopId: table.trustedShopId ?? "",
    },
    currency: table.currency,
  };
}

export const localeOf = (code: CountryCode) => ownFacts[code].locale;

/** Two letters, as in "sl" for Slovenia. */
export function languageOf(code: CountryCode): string {
  return new Intl.Locale(localeOf(code)).language;
}
