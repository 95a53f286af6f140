import type { Config } from "@core/configuration/configuration";
import { _addCurrency, generatePriceString, insertGroupingSeparator, toNumber } from "@core/prices/priceText";
import { fillPlaceholders } from "@core/texts/fillPlaceholders";

/** A price in the country's form, such as "€ 1.299,-"; what is no number counts as 0. */
export function formatPrice(config: Config, value: unknown, raw = false, wholeGrouping = false): string {
  return _addCurrency(
    config.get("priceFormat"),
    formatAmount(config, toNumber(value) ?? 0, raw, wholeGrouping),
  );
}

function formatAmount(config: Config, value: number, raw: boolean, wholeGrouping: boolean): string {
  if (raw) return String(value);
  const separator = groupingSeparator(config);
  if (!wholeGrouping) return generatePriceString(config.get("priceFormat"), value, separator);
  return insertGroupingSeparator(String(value).replace(".", ""), separator, separator);
}

/** A point groups the thousands, except where it already marks the fraction. */
function groupingSeparator(config: Config): string {
  return config.get("priceFormat.fractionSeparator") === "." ? "’" : ".";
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

/** Fills "{0}", "{1}" and so on with the arguments behind the text. */
export function formatString(template = "", ...values: unknown[]): string {
  return fillPlaceholders(template, values, () => "");
}
