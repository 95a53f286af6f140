import type { Config } from "@core/configuration/configuration";
import { _addCurrency, generatePriceString, insertGroupingSeparator, toNumber } from "@core/prices/priceText";

/** Unlike the app, the package groups by a point in every country. */
const GROUP_SEPARATOR = ".";

/** A price in the country's form, such as "€ 1.299,-". What is no number counts as 0 and gets no prefix. */
export function formatPrice(
  config: Config,
  value: unknown,
  asIs = false,
  digits = false,
  prefix = "",
): string {
  const format = config.get("priceFormat");
  const number = toNumber(value);
  if (asIs) return _addCurrency(format, String(number ?? 0));
  if (number === null) return _addCurrency(format, generatePriceString(format, 0, GROUP_SEPARATOR));

  const amount = digits
    ? insertGroupingSeparator(String(number).replace(".", ""), GROUP_SEPARATOR, ".")
    : generatePriceString(format, number, GROUP_SEPARATOR);
  return _addCurrency(format, prefix + amount);
}
