import type { Config } from "@core/configuration/configuration";
import valdra, { type StringChain } from "@valdra/valdra";
import { afterEach, expect, it } from "vitest";
import { setupValidators } from "./validation";

afterEach(() => valdra.restoreRules());

const company = { company: "Muster GmbH" };

it.each([
  ["at", "taxNumber", "", {}, true],
  ["at", "taxNumber", "", company, false],
  ["at", "taxNumber", "ATU1", company, true],
  // The customer has unticked "pay as company", and the name is still there.
  ["at", "taxNumber", "", { ...company, companyFields: false }, true],
  ["hu", "taxNumber", "", { ...company, companyFields: false }, false],
  ["cz", "taxNumber", "1234567", company, false],
  ["cz", "taxNumber", "12345678", company, true],
  ["si", "taxNumber", "12345678901", company, false],
  ["at", "secondaryTaxNumber", "", company, true],
])("%s: %s %j of %j passes: %s", (countryCode, rule, value, parentValue, passes) => {
  const config: Partial<Config> = { isVok: true, get: () => countryCode as never };
  setupValidators(config as Config);
  const chain = valdra.string() as StringChain & Record<string, () => StringChain>;

  let failures: unknown[] | undefined;
  valdra.validate(value, chain[rule]?.() ?? chain, { parentValue }, (found) => {
    failures = found;
  });
  expect(!failures?.length).toBe(passes);
});
