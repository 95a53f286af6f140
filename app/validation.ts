import { isCountry } from "@app/utils/commonutils";
import { getAlwaysShowTaxFields } from "@app/utils/formutils";
import type { Config } from "@core/configuration/configuration";
import { ruleOf, textRuleOf } from "@core/forms/rules";
import { setupValidators as setupSharedValidators, validatePhoneNumber } from "@shared/utils/validation";
import valdra, { type Messages, type Rule, type ValidationOptions } from "@valdra/valdra";
import { get } from "es-toolkit/compat";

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
 * Makes the shop's rules and their message codes known; forms can be built only then. The app's codes take the
 * place of the shared package's.
 */
export function setupValidators(config: Config) {
  valdra.registerRules(createCustomRules(config));
  setupSharedValidators(config);
  valdra.registerMessages(messages);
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

const formValue = ({ parentValue }: ValidationOptions, name: string): unknown => get(parentValue, name);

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
  if (!isCountry(config, ["sk"]) || !config.isSndr) return true;
  return isTaxNumberOptional(config, value, options) || /^\d{8,12}$/.test(value);
}

/** For private customers, and while the company fields are hidden: nobody could correct a hidden number. */
function isTaxNumberOptional(config: Config, value: string, options: ValidationOptions): boolean {
  const paysAsCompany = formValue(options, "companyFields") ?? true;
  const isHidden = !paysAsCompany && !getAlwaysShowTaxFields(config);
  return isHidden || (!value && !formValue(options, "company"));
}

const messages: Messages = {
  "string.gender": "validationValueGender",
  "string.required@gender": "validationPresenceGender",
  "string.required@deliverygender": "validationPresenceGender",
  "string.required@firstname": "validationPresenceFirstName",
  "string.required@deliveryfirstname": "validationPresenceFirstName",
  "string.required@lastname": "validationPresenceLastName",
  "string.required@deliverylastname": "validationPresenceLastName",
  "string.required@email": "validationPresenceEmail",
  "string.required@userid": "validationPresenceEmail",
  "string.required@deliveryemail": "validationPresenceEmail",
  "string.email": "validationFormatEmail",
  "string.required@password": "validationPresencePassword",
  "string.required@passwordConfirmation": "validationPresencePasswordConfirmation",
  "string.sameAs@passwordConfirmation": "validationPasswordConfirmation",
  "string.required@passwordrepeat": "validationPresencePassword",
  "string.sameAs@passwordrepeat": "validationMatchPassword",
  "string.required@randomStr": "validationPresencePasswordResetCode",
  "string.required@postalcode": "validationPresencePostalCode",
  "string.required@deliverypostalcode": "validationPresencePostalCode",
  "string.postalcode": "validationFormatPostalCode",
  "string.required@country": "validationPresenceCountry",
  "string.required@street": "validationPresenceStreet",
  "string.required@deliverystreet": "validationPresenceStreet",
  "string.required@streetNumber": "validationPresenceStreetNumber",
  "string.required@deliverystreetNumber": "validationPresenceStreetNumber",
  "string.required@town": "validationPresenceTown",
  "string.required@deliverytown": "validationPresenceTown",
  // Misspelt in the back end too.
  "string.required@phone": "validationePresencePhone1",
  "string.required@phone1": "validationePresencePhone1",
  "string.required@deliveryphone1": "validationePresencePhone1",
  "string.phone": "validationeFormatPhone1",
  "custom.required@phoneNumber": "validationePresencePhone1",
  "custom.missingPhoneNumber": "validationeFormatPhone1",
  "custom.required@dateOfBirth": "validationPresenceDateOfBirth",
  "custom.required@dateofbirth": "validationPresenceInvoice",
  "custom.dateOfBirth": "validationFormatDateOfBirth",
  "custom.required@acceptTerms": "validationPresenceAcceptTerms",
  "custom.required@acceptAgb": "validationPresenceAcceptTerms",
  "custom.required@acceptedAgb": "validationPresenceAcceptTerms",
  "custom.agbChecked@acceptedAgb": "validationPresenceAcceptTerms",
  "custom.required@acceptGdpr": "validationPresenceDataProtectionPolicy",
  "custom.gdprChecked@acceptedGdpr": "validationPresenceDataProtectionPolicy",
  "string.required@trustPayInstitute": "validationPresenceTrustPayInstitute",
  "string.required@tfNr": "validationPresenceTarifoNumber",
  "string.required@orderCode": "validationPresenceOrderCode",
  "string.orderCode": "shared.validationOrderCode",
  "string.orderCodeLength": "shared.validationOrderCodeLength",
  "string.required@orderLastname": "validationPresenceOrderLastname",
  "string.required@subsidiaryCode": "shared.validationPresenceSubsidiary",
  "string.required@message": "shared.validationPresenceMessage",
  "string.alias": "validationAliasNotAllowed",
  "string.required@uid": "validationPresenceUid",
  "string.required@company": "validationPresenceCompany",
  "string.taxNumber": "validationTaxNumber",
  "string.secondaryTaxNumber": "validationSecondaryTaxNumber",
  "custom.required@neededAmount": "validationPresenceNeededAmount",
  "custom.number@neededAmount": "validationNumberNeededAmount",
};
