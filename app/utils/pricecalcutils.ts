import type { Config } from "@core/configuration/configuration";
import type { Locale } from "@core/locale/locale";
import { formatNumber, formatString } from "./formatutils";

/** How much one package of a product holds that is priced by area. */
export function getSellingAmountText(config: Config, locale: Locale, sellingAmount?: number): string | null {
  if (!sellingAmount) return null;
  return formatString(locale.getMessage("cartentry.packagesize"), formatNumber(config, sellingAmount));
}

/** An area and the packages that cover it. */
export function getSqrMeterPackagesText(
  config: Config,
  locale: Locale,
  packageBasedQuantity?: number | null,
  priceRowUnitBasedQuantity?: number | null,
): string | null {
  if (packageBasedQuantity == null || priceRowUnitBasedQuantity == null) return null;
  return formatString(
    locale.getMessage("cartentry.sqrMeterPackages"),
    formatNumber(config, priceRowUnitBasedQuantity),
    formatNumber(config, packageBasedQuantity, 0),
  );
}
