import type { Rule, RuleReport, ValidationOptions } from "@valdra/valdra";

type Check<Value> = (value: Value, options: ValidationOptions) => boolean;

/** A validation rule that fails when the check does not hold. */
export function ruleOf(holds: Check<unknown>): Rule {
  return (value: unknown, options: ValidationOptions, report: RuleReport) => report(!holds(value, options));
}

/** A rule for texts; a missing value counts as the empty text. */
export function textRuleOf(holds: Check<string>): Rule {
  return ruleOf((value, options) => holds(String(value ?? ""), options));
}
