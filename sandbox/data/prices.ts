import { _addCurrency, generatePriceString } from "@core/prices/priceText";
import { countries } from "@www/tables/countries";
import { round } from "es-toolkit";
import { type CountryCode, localeOf } from "./countries";

/** What the shop charges beside its goods, in euros. */
export const charges = {
  parcel: 4.95,
  /** Parcels are free from this sum on. */
  freeParcelFrom: 50,
  /** Once for an order, however much it holds. */
  carrier: 49,
  minimumOrder: 10,
};

/** The value added tax that every price contains, in percent. */
export const taxRates: Record<CountryCode, number> = {
  at: 20,
  ch: 8.1,
  cz: 21,
  de: 19,
  hr: 25,
  hu: 27,
  se: 25,
  si: 22,
  sk: 23,
};

/** What a euro's worth of furniture costs. */
const rates: Record<string, number> = { CHF: 1.1, CZK: 25, HRK: 7.5, HUF: 390, SEK: 11 };

/**
 * What a shop of the country would ask where the euro shops ask this. Round sums, as on vouchers, stay round
 * (10 becomes 250 Kč); all others end just below a round one (899 becomes 22 490 Kč).
 * Convert single prices and add those up: a sum that is converted is another sum.
 */
export function localPrice(country: CountryCode, euros: number): number {
  const rate = rates[countries[country].currency];
  if (!rate || euros === 0) return euros;
  const exact = euros * rate;
  if (euros % 5 === 0) return roundTo(Math.max(stepAt(exact), 5), exact);
  const step = stepAt(exact);
  return roundTo(step, exact) - Math.min(step / 10, 10);
}

/** To what can be paid: forints have no cents. */
export const roundAmount = (country: CountryCode, amount: number) =>
  round(amount, countries[country].currency === "HUF" ? 0 : 2);

/** An amount in euros as the country's texts write it: "€ 49", "1 190 Kč". */
export const writtenPrice = (country: CountryCode, euros: number) =>
  formatAmount(country, localPrice(country, euros));

/** The same for an amount that is in the country's currency already. */
export function formatAmount(country: CountryCode, price: number): string {
  const { currency, leftPositionedCurrency } = countries[country].priceFormat;
  const minimumFractionDigits = Number.isInteger(price) ? 0 : 2;
  const amount = price.toLocaleString(localeOf(country), { minimumFractionDigits });
  return (leftPositionedCurrency ? [currency, amount] : [amount, currency]).join("\u00a0");
}

/** Written as the shop writes the prices beside it. */
export function priceLabel(country: CountryCode, price: number): string {
  const { priceFormat } = countries[country];
  return _addCurrency(priceFormat, generatePriceString(priceFormat, price, "."));
}

function stepAt(amount: number): number {
  if (amount < 100) return 1;
  if (amount < 1000) return 10;
  return amount < 20_000 ? 100 : amount < 100_000 ? 500 : 1000;
}

const roundTo = (step: number, amount: number) => Math.max(Math.round(amount / step), 1) * step;
