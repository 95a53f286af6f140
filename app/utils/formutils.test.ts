/*
 * Checks how address forms exchange tax numbers with the back end, which keeps them as one typed
 * list, while the form has a field for each. The cases go in both directions, sending and opening,
 * and the country code of the config decides which fields and types apply. The last test covers
 * the field names and validation rules.
 */
import { setupValidators } from "@app/validation";
import { testConfig } from "@core/testing/testConfig";
import valdra from "@valdra/valdra";
import { expect, it } from "vitest";
import {
  getFormFieldsWithTaxNumbers,
  getSchemaWithTaxNumbersValidation,
  transformInitialTaxNumbers,
  transformTaxNumbersOnSubmit,
} from "./formutils";

const shopIn = (countryCode: string) => testConfig({ countryCode });

// An unticked company block empties the company and withholds its number. Hungary has no tick box,
// so its list is sent even with an empty number. The Slovak list follows the fixed order of the
// fields, not that of the values. A country without tax fields only loses companyFields and uid,
// and keeps its company.
it.each([
  [
    "at",
    { company: "Holz", taxNumber: "U1", companyFields: true, uid: "7", town: "Graz" },
    { company: "Holz", salesTaxNumbers: [{ type: "UID", number: "U1" }], town: "Graz" },
  ],
  ["at", { company: "Holz", taxNumber: "U1", companyFields: false }, { company: "" }],
  [
    "hu",
    { company: "", taxNumber: "", companyFields: "" },
    { company: "", salesTaxNumbers: [{ type: "OIB", number: "" }] },
  ],
  [
    "sk",
    {
      company: "Drevo",
      tertiaryTaxNumber: "3",
      taxNumber: "1",
      secondaryTaxNumber: "2",
      companyFields: true,
    },
    {
      company: "Drevo",
      salesTaxNumbers: [
        { type: "ICO", number: "1" },
        { type: "DIC", number: "2" },
        { type: "IC_DPH", number: "3" },
      ],
    },
  ],
  ["xx", { company: "Holz", companyFields: "" }, { company: "Holz" }],
])("sends an address in %s as the back end keeps it", (country, values, sent) => {
  expect(transformTaxNumbersOnSubmit(shopIn(country), values)).toEqual(sent);
});

// An empty list and an empty company leave the block closed. In the Czech case the type UID
// belongs to no field of that country, so its number is dropped. A company name alone is enough to
// open the block.
it.each([
  ["at", { company: "", salesTaxNumbers: [], uid: "7" }, { company: "" }],
  [
    "cz",
    {
      salesTaxNumbers: [
        { type: "DIC", number: "2" },
        { type: "UID", number: "9" },
      ],
    },
    { secondaryTaxNumber: "2", companyFields: true },
  ],
  ["at", { company: "Holz" }, { company: "Holz", companyFields: true }],
])("opens a stored address in %s with its company", (country, stored, fields) => {
  const config = shopIn(country);
  const opened = transformInitialTaxNumbers(config, stored);
  expect(opened).toEqual(fields);
  // Opening an address that is already in the form's shape must change nothing.
  expect(transformInitialTaxNumbers(config, opened)).toEqual(fields);
});

it("adds the country's fields and rules to those of a form", () => {
  const config = shopIn("cz");
  setupValidators(config);
  expect(getFormFieldsWithTaxNumbers(config, ["town"])).toEqual([
    "town",
    "taxNumber",
    "secondaryTaxNumber",
    "companyFields",
  ]);
  const schema = { town: valdra.string(), floor: valdra.string() };
  // The rule for floor is left out because the form does not name that field, and companyFields is
  // missing because no rule exists for it.
  expect(Object.keys(getSchemaWithTaxNumbersValidation(config, schema, ["town"]))).toEqual([
    "town",
    "taxNumber",
    "secondaryTaxNumber",
  ]);
});
