import type { SettingsSection } from "@core/configuration/configuration";

type PriceFormat = SettingsSection["priceFormat"];

/** Two decimals, or the country's ending of a whole amount: "1.234,50", "999,-". */
export function generatePriceString(format: PriceFormat, value: number, groupSeparator: string): string {
  const { fractionSeparator = ",", zeroesAfterFractionSeparator } = format ?? {};
  const wholeEnding = zeroesAfterFractionSeparator ? "00" : "-";
  const amount = String(value).includes(".")
    ? value.toFixed(2).replace(".", fractionSeparator)
    : value + fractionSeparator + wholeEnding;
  return insertGroupingSeparator(amount, groupSeparator, fractionSeparator);
}

/** Groups the digits in front of the fraction in threes. */
export function insertGroupingSeparator(text: string, separator: string, fractionSeparator: string): string {
  const position = text.indexOf(fractionSeparator);
  const whole = position > 0 ? text.slice(0, position) : text;
  return whole.replace(/\B(?=(\d{3})+$)/g, separator) + text.slice(whole.length);
}

/** On the side on which the country writes it, if it does at all. */
export function _addCurrency(format: PriceFormat, amount: string): string {
  const { currency = "", showCurrency, leftPositionedCurrency } = format ?? {};
  if (!showCurrency) return amount;
  return (leftPositionedCurrency ? `${currency} ${amount}` : `${amount} ${currency}`).trim();
}

export function toNumber(value: unknown): number | null {
  const isText = typeof value === "string" && value.trim() !== "";
  const number = isText ? Number(value) : value;
  return typeof number === "number" && Number.isFinite(number) ? number : null;
}
