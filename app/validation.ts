import type { Config } from "@core/configuration/configuration";
import valdra, { type RuleReport, type ValidationOptions } from "@valdra/valdra";
import { isCountry } from "./utils/commonutils";

/** Makes the shop's own validation rules and their messages known; forms name the rules in their chains. */
export function setupValidators(config: Config): void {
  valdra.registerRules({
    "string.taxNumber": (value: unknown, options: ValidationOptions, report: RuleReport) =>
      report(!isTaxNumber(config, value, options)),
    "string.secondaryTaxNumber": (value: unknown, _options: ValidationOptions, report: RuleReport) =>
      report(!isSecondaryTaxNumber(config, value)),
  });
  valdra.registerMessages({
    "string.taxNumber": "validationTaxNumber",
    "string.secondaryTaxNumber": "validationSecondaryTaxNumber",
  });
}

function isTaxNumber(config: Config, value: unknown, { parentValue }: ValidationOptions): boolean {
  const form = new Map(Object.entries(parentValue ?? {}));
  // A customer can't correct a number whose fields are not shown.
  const isHidden =
    form.has("companyFields") && form.get("companyFields") !== true && !isCountry(config, ["hu"]);
  if (isHidden || (!form.get("company") && !value)) return true;

  const text = String(value ?? "");
  if (isCountry(config, ["si"]) && (config.isPllr || config.isVok)) return /^.{1,10}$/.test(text);
  if (isCountry(config, ["sk", "cz"])) return /^\d{8,12}$/.test(text);
  return text.length > 0;
}

function isSecondaryTaxNumber(config: Config, value: unknown): boolean {
  return !(isCountry(config, ["sk"]) && config.isSndr) || /^\d{8,12}$/.test(String(value ?? ""));
}
