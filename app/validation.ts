import { isCountry } from "@app/utils/commonutils";
import { getAlwaysShowTaxFields, needsSecondaryTaxNumber } from "@app/utils/formutils";
import type { Config } from "@core/configuration/configuration";
import { messageCodes } from "@core/forms/messageCodes";
import { ruleOf, textRuleOf } from "@core/forms/rules";
import { valueAt } from "@core/values/valueAt";
import { setupValidators as setupSharedValidators, validatePhoneNumber } from "@shared/utils/validation";
import valdra, { type Rule, type ValidationOptions } from "@valdra/valdra";

declare module "@valdra/valdra" {
  interface StringChain {
    gender(): this;
    streetname(): this;
    streetnumber(): this;
    floor(): this;
    country(): this;
    trustPayInstitute(): this;
    taxNumber(): this;
    secondaryTaxNumber(): this;
  }
  interface CustomChain {
    dateOfBirth(): this;
    missingPhoneNumber(): this;
    agbChecked(): this;
    gdprChecked(): this;
    number(): this;
  }
}

/**
 * Makes the shop's rules and their message codes known. Each form does so before it builds its chains, so that
 * pages without a form load none of this.
 */
export function setupValidators(config: Config) {
  valdra.registerRules(createCustomRules(config));
  setupSharedValidators(config);
  valdra.registerMessages(messageCodes);
}

/** The rules that the shared package does not bring. */
export function createCustomRules(config: Config): Record<string, Rule> {
  return {
    "string.gender": textRuleOf((value) => value === "MALE" || value === "FEMALE"),
    "string.streetname": anyText,
    "string.streetnumber": anyText,
    "string.floor": anyText,
    "string.country": anyText,
    "string.trustPayInstitute": anyText,
    "string.taxNumber": textRuleOf((value, options) => validateTaxNumber(config, value, options)),
    "string.secondaryTaxNumber": textRuleOf((value, options) =>
      validateSecondaryTaxNumber(config, value, options),
    ),
    "custom.dateOfBirth": ruleOf(validateDateOfBirth),
    "custom.missingPhoneNumber": textRuleOf((value, options) =>
      validateMissingPhoneNumber(value, formValue(options, "missingPhoneNumber")),
    ),
    "custom.agbChecked": ruleOf(validateCheckedBox),
    "custom.gdprChecked": ruleOf(validateCheckedBox),
    "custom.number": textRuleOf(validateNumber),
  };
}

const anyText = ruleOf(() => true);

const formValue = ({ parentValue }: ValidationOptions, name: string): unknown => valueAt(parentValue, name);

export function validateDateOfBirth(value: unknown): boolean {
  if (!value) return true;
  return value instanceof Date && value.getTime() > Date.UTC(1900, 0, 1) && value.getTime() <= Date.now();
}

/** The number is asked for only where the stored address has none. */
export function validateMissingPhoneNumber(value: string, isMissing: unknown): boolean {
  return !isMissing || (value !== "" && validatePhoneNumber(value));
}

export function validateCheckedBox(value: unknown): boolean {
  return value === true;
}

export function validateNumber(value: string): boolean {
  return !Number.isNaN(Number(value));
}

export function validateTaxNumber(config: Config, value: string, options: ValidationOptions): boolean {
  if (isTaxNumberOptional(config, value, options)) return true;
  if (isCountry(config, ["si"]) && (config.isPllr || config.isVok)) return /^.{1,10}$/.test(value);
  if (isCountry(config, ["sk", "cz"])) return /^\d{8,12}$/.test(value);
  return value !== "";
}

export function validateSecondaryTaxNumber(
  config: Config,
  value: string,
  options: ValidationOptions,
): boolean {
  if (!needsSecondaryTaxNumber(config)) return true;
  return isTaxNumberOptional(config, value, options) || /^\d{8,12}$/.test(value);
}

/** For private customers, and while the company fields are hidden: nobody could correct a hidden number. */
function isTaxNumberOptional(config: Config, value: string, options: ValidationOptions): boolean {
  const paysAsCompany = formValue(options, "companyFields") ?? true;
  const isHidden = !paysAsCompany && !getAlwaysShowTaxFields(config);
  return isHidden || (!value && (!formValue(options, "company") || isStoredWithoutNumber(options)));
}

/** A company that the back end already keeps without its number can be saved again as it is. */
function isStoredWithoutNumber(options: ValidationOptions): boolean {
  const given = (name: string) => valueAt(options.givenValues, name);
  return given("company") === formValue(options, "company") && !given(options.fieldName ?? "");
}
