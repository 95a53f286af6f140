/*
 * Checks what the product screen derives from its data: variant selectors, the delivery option
 * with assembly and whether related products exist. The last two tables cover how product codes
 * are read from an address and written in full length.
 */
import { getFormattedProductCode, getProductCodeFromUrlParam } from "@core/product/productCode";
import type { VariantGroup } from "@core/product/types";
import { testConfig } from "@core/testing/testConfig";
import { expect, it } from "vitest";
import { buildVariantData, createDeliveryAndAssemblyOption, relatedProductsAvailable } from "./productutils";

/**
 * "red" is the one value that is disabled and has a colour. The product codes differ from the
 * values, so a mix-up of `text` and `value` shows.
 */
function group(groupName: string, values: string[], selected: string[] = []): VariantGroup {
  const variants = values.map((value) => ({
    value,
    groupName,
    productCode: `code of ${value}`,
    enabled: value !== "red",
    selected: selected.includes(value),
    colorMapping: value === "red" ? { backgroundColor: "#f00" } : {},
  }));
  return {
    title: groupName.toUpperCase(),
    groupName,
    valueToVariantValueMap: Object.fromEntries(variants.map((variant) => [variant.value, variant])),
  };
}

it("offers a selector for each variant group that leaves a choice", () => {
  // Two selected colours show that the last one wins, hence "code of blue". The legs have a single
  // value and get no selector; for the width nothing is selected, which gives null.
  const groups = {
    colour: group("color", ["red", "blue"], ["red", "blue"]),
    legs: group("legs", ["oak"], ["oak"]),
    width: group("width", ["narrow", "wide"]),
  };
  const [colour, width, ...others] = buildVariantData(groups, true);
  expect(colour).toMatchObject({ inputType: "colorvariantselect", title: "COLOR", value: "code of blue" });
  expect(colour?.options[0]).toMatchObject({ text: "red", enabled: false, backgroundColor: "#f00" });
  expect(colour?.options[1]).not.toHaveProperty("backgroundColor");
  expect(width).toMatchObject({ inputType: "select", value: null });
  expect(others).toEqual([]);
  // Without the second argument the colours get a plain selector too.
  expect(buildVariantData(groups)[0]?.inputType).toBe("select");
});

// Free assembly is still offered as an option, but with an empty text for its cost.
it.each([
  [30, "plus 30,-"],
  [0, ""],
])("adds the option with an assembly for %s behind the others", (assemblyCost, assemblyCostText) => {
  const delivery = { code: "delivery", deliveryCost: 49, assemblyAvailable: "both", assemblyCost };
  // "never" is a text like "both" and would pass as available; what keeps this option from being
  // doubled is its code.
  const pickUp = { code: "selfservice", deliveryCost: 0, assemblyAvailable: "never" };
  const options = [delivery, pickUp];
  expect(createDeliveryAndAssemblyOption(testConfig(), options, "plus {0}")).toEqual([
    delivery,
    pickUp,
    { ...delivery, code: "both", assemblyCostText },
  ]);
  // The caller's list must not grow; the result is a new one.
  expect(options).toHaveLength(2);
});

it("has related products when any of the three lists holds one", () => {
  const product = { code: "1", name: "Sofa" };
  const answers = [undefined, { product, relatedProducts: [] }, { product, serienProducts: [product] }];
  expect(answers.map(relatedProductsAvailable)).toEqual([false, false, true]);
});

it.each([
  ["sofa-blau-12345", "12345"],
  ["12345", "12345"],
  ["sofa-", null],
  [undefined, null],
])("finds in %s the code %s", (urlParam, code) => {
  expect(getProductCodeFromUrlParam(urlParam)).toBe(code);
});

// The code is filled with zeros to ten digits, then the variant follows: "0000012345" and "01". A
// longer code stays uncut.
it.each([
  ["12345", "01", "000001234501"],
  ["12345", undefined, "0000012345"],
  ["12345678901", undefined, "12345678901"],
])("writes %s and %s as %s", (code, variant, expected) => {
  expect(getFormattedProductCode(code, variant)).toBe(expected);
});
