/*
 * Runs values through chains built from the shop's validation rules and compares the message code
 * of the first failure, null meaning that the value passed. Rules are registered on the shared
 * `valdra` object, so every test calls `shopIn` with its country and brand before it checks
 * anything.
 */
import { testConfig } from "@core/testing/testConfig";
import valdra, { type ValidationChain, type ValidationFailure } from "@valdra/valdra";
import { describe, expect, it, vi } from "vitest";
import { setupValidators } from "./validation";

const { string, custom } = valdra;

/** The message code of the first rule that a value breaks. */
function check(value: unknown, chain: ValidationChain, fieldName = "field", parentValue: object = {}) {
  // The failures arrive through this callback, whose last call is read straight after `validate`.
  // No failure there means null.
  const report = vi.fn<(failures?: unknown[]) => void>();
  valdra.validate(value, chain, { fieldName, parentValue }, report);
  return (report.mock.lastCall?.[0]?.[0] as ValidationFailure | undefined)?.msg ?? null;
}

/**
 * The computed key comes last and overrides its default, so exactly one flag is true.
 */
const brand = (name: "isVok" | "isSndr" | "isPllr") => ({
  isVok: false,
  isSndr: false,
  isPllr: false,
  [name]: true,
});
/**
 * Registers the rules for this country anew, replacing the effect of an earlier call.
 */
const shopIn = (countryCode: string, flags = brand("isVok")) =>
  setupValidators({ ...testConfig({ countryCode }), ...flags });

describe("in every country", () => {
  // The chains are wrapped in functions because the table is built before `shopIn` has registered
  // their rules. Lengths are tested at the limit and one above it. 9e7 milliseconds are 25 hours,
  // so that date is surely in the future, and 2 January 1900 lies after the UTC limit in every
  // time zone.
  it.each([
    [
      () => string().phone(),
      ["", "06641234567", "01234", "+43664123"],
      ["0123", "+4366", "0664 123", "0664-123", "664123"],
      "validationeFormatPhone1",
    ],
    [() => string().gender(), ["MALE", "FEMALE"], ["", "male"], "validationValueGender"],
    [() => string().orderCode(), ["", "AB_12]"], ["AB-12", "AB 12", "Ä1"], "shared.validationOrderCode"],
    [
      () => string().orderCodeLength(),
      ["x".repeat(20)],
      ["x".repeat(21)],
      "shared.validationOrderCodeLength",
    ],
    [
      () => string().ratingMessageLength(),
      ["x".repeat(4000)],
      ["x".repeat(4001)],
      "shared.maxFieldLengthReached",
    ],
    [
      () => string().ratingHeadlineLength(),
      ["x".repeat(250)],
      ["x".repeat(251)],
      "shared.maxFieldLengthReached",
    ],
    [
      () => custom().dateOfBirth(),
      ["", new Date(), new Date(1900, 0, 2)],
      [new Date(Date.now() + 9e7), new Date(1899, 11, 31), "28.09.1980"],
      "validationFormatDateOfBirth",
    ],
    [() => custom().number(), ["", " 12 ", "12.5", "1e3"], ["12,5", "12 m", "abc"], "ERROR"],
  ])("%s", (chain, passing, failing, code) => {
    shopIn("at");
    // Collecting the values that fail, instead of a yes or no, lets a broken test show which ones
    // they are.
    expect(passing.filter((value) => check(value, chain()) !== null)).toEqual([]);
    expect(failing.map((value) => check(value, chain()))).toEqual(failing.map(() => code));
  });

  // The code depends on the field's full name: `firstname` and `customer.firstname` break the same
  // rule but get different codes.
  it.each([
    ["firstname", string().required(), "", "validationPresenceFirstName"],
    ["customer.firstname", string().required(), "", "shared.validationPresenceFirstName"],
    ["email", string().email().required(), "a", "validationFormatEmail"],
    ["neededAmount", custom().required(), "", "validationPresenceNeededAmount"],
  ])("names what is wrong with %s", (fieldName, chain, value, code) => {
    shopIn("at");
    expect(check(value, chain, fieldName)).toBe(code);
  });

  it("asks for the terms and for a missing phone number", () => {
    shopIn("at");
    expect(check(false, custom().agbChecked().required(), "acceptedAgb")).toBe(
      "validationPresenceAcceptTerms",
    );
    expect(check(true, custom().agbChecked().required(), "acceptedAgb")).toBeNull();
    // The flag beside the field decides: an empty number fails only while `missingPhoneNumber` is
    // true.
    expect(check("", custom().missingPhoneNumber(), "phoneNumber", { missingPhoneNumber: true })).toBe(
      "validationeFormatPhone1",
    );
    expect(check("", custom().missingPhoneNumber(), "phoneNumber", { missingPhoneNumber: false })).toBeNull();
  });
});

// Austria takes four digits, with a space allowed in the middle, and Germany five. For `ch` even
// `x` passes. The country code may be in capitals.
it.each([
  ["AT", ["1010", "10 10", ""], ["1 0 10", "10100"]],
  ["de", ["10115"], ["1011"]],
  ["ch", ["x"], []],
])("knows the postal codes of %s", (country, passing, failing) => {
  shopIn(country);
  const codes = (values: string[]) => values.map((value) => check(value, string().postalcode()));
  expect(codes(passing)).toEqual(passing.map(() => null));
  expect(codes(failing)).toEqual(failing.map(() => "validationFormatPostalCode"));
});

describe("tax numbers", () => {
  const company = { company: "Holz GmbH" };
  // An absent `companyFields` counts as shown; only an explicit false hides the fields.
  const hidden = { ...company, companyFields: false };

  // An empty number passes without a company, but a given one is still checked: seven digits fail
  // in `cz`, eight pass. `SI123456789` has 11 characters, one more than `isVok` allows in `si`,
  // while `isSndr` only wants some text there. Hidden fields excuse a missing number in `at` but
  // not in `hu`.
  it.each([
    ["at", brand("isVok"), "", {}, true],
    ["at", brand("isVok"), "", company, false],
    ["at", brand("isVok"), "", { ...company, companyFields: true }, false],
    ["at", brand("isVok"), "", hidden, true],
    ["hu", brand("isVok"), "", hidden, false],
    ["cz", brand("isSndr"), "1234567", {}, false],
    ["cz", brand("isSndr"), "12345678", {}, true],
    ["si", brand("isVok"), "SI123456789", company, false],
    ["si", brand("isSndr"), "SI123456789", company, true],
  ])("in %s, %o, %j of %o passes: %s", (country, flags, number, form, passes) => {
    shopIn(country, flags);
    expect(check(number, string().taxNumber(), "taxNumber", form)).toBe(
      passes ? null : "validationTaxNumber",
    );
  });

  // In `sk` the second number matters for `isSndr` only, so `123` passes for `isVok`. An empty one
  // passes without a company or while the fields are hidden.
  it.each([
    ["sk", brand("isSndr"), "123", company, false],
    ["sk", brand("isSndr"), "", company, false],
    ["sk", brand("isSndr"), "", {}, true],
    ["sk", brand("isSndr"), "", hidden, true],
    ["sk", brand("isVok"), "123", company, true],
  ])("second number in %s, %o, %j of %o passes: %s", (country, flags, number, form, passes) => {
    shopIn(country, flags);
    const code = check(number, string().secondaryTaxNumber(), "secondaryTaxNumber", form);
    expect(code).toBe(passes ? null : "validationSecondaryTaxNumber");
  });
});
