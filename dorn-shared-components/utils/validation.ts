/*
 * Holds the form rules of the shared package and the text keys shown when one fails. Setup hands
 * rules and messages to valdra under the names that forms chain; the checks are plain functions of
 * the typed text, and the one for postal codes also asks the configuration for the country. Apart
 * from the required entries among the messages, nothing here demands a value: an empty text passes
 * every check.
 */
import type { Config } from "@core/configuration/configuration";
import { ruleOf, textRuleOf } from "@core/forms/rules";
import valdra, { type Messages, type Rule } from "@valdra/valdra";

/**
 * Tells the compiler alone about the chained names. Each must match a key with the prefix string.
 * in createCustomRules, or a form compiles and lacks its rule at run time.
 */
declare module "@valdra/valdra" {
  interface StringChain {
    firstname(): this;
    lastname(): this;
    town(): this;
    postalcode(): this;
    phone(): this;
    message(): this;
    alias(): this;
    subsidiaryCode(): this;
    orderCode(): this;
    orderCodeLength(): this;
    ratingMessageLength(): this;
    ratingHeadlineLength(): this;
  }
}

/** Makes the shared package's rules known; a form that chains one of them can be built only then. */
export function setupValidators(config: Config) {
  valdra.registerRules(createCustomRules(config));
  valdra.registerMessages(messages);
}

export function createCustomRules(config: Config): Record<string, Rule> {
  return {
    "string.firstname": anyText,
    "string.lastname": anyText,
    "string.town": anyText,
    "string.postalcode": textRuleOf((value) => validatePostalCode(config, value)),
    "string.phone": textRuleOf(validatePhoneNumber),
    "string.message": anyText,
    "string.alias": anyText,
    "string.subsidiaryCode": anyText,
    "string.orderCode": textRuleOf(validateOrdercode),
    "string.orderCodeLength": textRuleOf(validateOrdercodeLength),
    "string.ratingMessageLength": textRuleOf(validateRatingMessageLength),
    "string.ratingHeadlineLength": textRuleOf(validateRatingHeadlineLength),
  };
}

/**
 * Accepts everything, so the names that use it need no message of their own.
 */
const anyText = ruleOf(() => true);

/** A local number with its leading zero, or an international one. */
export function validatePhoneNumber(value: string): boolean {
  // The shortest numbers are 01234 and +12345; blanks, slashes and hyphens fail.
  return /^(0\d{4,}|\+\d{5,})?$/.test(value);
}

/**
 * The keys are country codes in lower case, as validatePostalCode looks them up.
 */
const postalCodeForms: Record<string, RegExp> = {
  at: /^\d{4}$/,
  si: /^\d{4}$/,
  hu: /^\d{4}$/,
  de: /^\d{5}$/,
  cz: /^\d{5}$/,
  sk: /^\d{5}$/,
  hr: /^\d{5}$/,
};

/** A single blank may divide the digits. */
export function validatePostalCode(config: Config, value: string): boolean {
  // Read at each check, not at setup. A country without a form lets every code pass. One blank is
  // taken out, so 123 45 passes in cz, while a second blank fails.
  const form = postalCodeForms[(config.get("countryCode") ?? "").toLowerCase()];
  return !value || !form || form.test(value.replace(" ", ""));
}

export function validateOrdercode(value: string): boolean {
  // Letters, digits and the signs between Z and a in ASCII, such as the underscore; blanks and
  // hyphens fail. The length has a rule and a message of its own.
  return /^[\w[\\\]^`]*$/.test(value);
}

export function validateOrdercodeLength(value: string): boolean {
  return value.length <= 20;
}

export function validateRatingMessageLength(value: string): boolean {
  return value.length <= 4000;
}

export function validateRatingHeadlineLength(value: string): boolean {
  return value.length <= 250;
}

/**
 * A key names the rule, and after the @ the field whose text differs from that of others.
 */
const messages: Messages = {
  "string.required@firstname": "shared.validationPresenceFirstName",
  "string.required@lastname": "shared.validationPresenceLastName",
  "string.required@email": "shared.validationPresenceEmail",
  "string.email": "shared.validationFormatEmail",
  "string.required@password": "shared.validationPresencePassword",
  "string.required@postalcode": "shared.validationPresencePostalCode",
  "string.postalcode": "shared.validationFormatPostalCode",
  "string.required@phone1": "shared.validationPresencePhone",
  "string.phone": "shared.validationFormatPhone",
  "string.required@subsidiaryCode": "shared.validationPresenceSubsidiary",
  "string.orderCode": "shared.validationOrderCode",
  "string.orderCodeLength": "shared.validationOrderCodeLength",
  "string.required@message": "shared.validationPresenceMessage",
  "string.required@customer.firstname": "shared.validationPresenceFirstName",
  "string.required@customer.lastname": "shared.validationPresenceLastName",
  "string.required@customer.email": "shared.validationPresenceEmail",
  "string.required@customer.phone": "shared.validationPresencePhone",
  "string.required@customer.message": "shared.validationPresenceMessage",
  "string.required@headline": "shared.validationPresenceHeadline",
  "string.required@ratingValue": "shared.validationPresenceRatingValue",
  "string.required@alias": "shared.validationPresenceUsername",
  "string.ratingMessageLength": "shared.maxFieldLengthReached",
  "string.ratingHeadlineLength": "shared.maxFieldLengthReached",
};
