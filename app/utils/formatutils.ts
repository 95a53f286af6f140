import type { Config } from "@core/configuration/configuration";
import { fillPlaceholders } from "@core/texts/fillPlaceholders";

/** A price in the country's form, such as "€ 1.299,-"; what is no number counts as 0. */
export function formatPrice(config: Config, value: unknown, raw = false, wholeGrouping = false): string {
  const { currency = "", showCurrency, leftPositionedCurrency } = config.get("priceFormat") ?? {};
  const amount = formatAmount(config, toNumber(value) ?? 0, raw, wholeGrouping);
  return _addCurrency(amount, showCurrency ? currency : "", leftPositionedCurrency).trim();
}

function formatAmount(config: Config, value: number, raw: boolean, wholeGrouping: boolean): string {
  if (raw) return String(value);
  if (!wholeGrouping) return generatePriceString(config, value);
  const separator = groupingSeparator(config);
  return insertGroupingSeparator(String(value).replace(".", ""), separator, separator);
}

export function generatePriceString(config: Config, value: number): string {
  const { fractionSeparator = ",", zeroesAfterFractionSeparator } = config.get("priceFormat") ?? {};
  const wholeEnding = zeroesAfterFractionSeparator ? "00" : "-";
  const amount = String(value).includes(".")
    ? value.toFixed(2).replace(".", fractionSeparator)
    : value + fractionSeparator + wholeEnding;
  return insertGroupingSeparator(amount, groupingSeparator(config), fractionSeparator);
}

/** Groups the digits in front of the fraction in threes. */
export function insertGroupingSeparator(text: string, separator: string, fractionSeparator: string): string {
  const position = text.indexOf(fractionSeparator);
  const whole = position > 0 ? text.slice(0, position) : text;
  return whole.replace(/\B(?=(\d{3})+$)/g, separator) + text.slice(whole.length);
}

/** A point groups the thousands, except where it already marks the fraction. */
function groupingSeparator(config: Config): string {
  return config.get("priceFormat.fractionSeparator") === "." ? "’" : ".";
}

export function _addCurrency(amount: string, currency: string, left = false): string {
  return left ? `${currency} ${amount}` : `${amount} ${currency}`;
}

/** The amount with a sign of its own: deductions are shown with -1. */
export function getSignedValue(value: unknown, sign = 1): number | null {
  const amount = toNumber(value);
  return amount === null ? null : sign * Math.abs(amount);
}

/** A number such as "1.234,50"; null for what is none. */
export function formatNumber(
  config: Config,
  value: unknown,
  digits = 2,
  dropZeroFraction = false,
): string | null {
  const number = toNumber(typeof value === "string" ? value.replace(",", ".") : value);
  if (number === null) return null;
  if (dropZeroFraction && Number.isInteger(number)) return String(number);
  const fractionSeparator = config.get("priceFormat.fractionSeparator") ?? ",";
  const text = number.toFixed(digits).replace(".", fractionSeparator);
  return insertGroupingSeparator(text, groupingSeparator(config), fractionSeparator);
}

function toNumber(value: unknown): number | null {
  const isText = typeof value === "string" && value.trim() !== "";
  const number = isText ? Number(value) : value;
  return typeof number === "number" && Number.isFinite(number) ? number : null;
}

/** Fills "{0}", "{1}" and so on with the arguments behind the text. */
export function formatString(template = "", ...values: unknown[]): string {
  return fillPlaceholders(template, values, () => "");
}
