/*
 * Tests the company fields inside a real form made with createForm, with the schema and the data
 * transformations for tax numbers. openAddress shows that form for a country and returns helpers
 * to tick the box, read the inputs and submit. The tests check which fields a country shows, when
 * a tax number is demanded and what finally reaches onSubmit.
 */
import { showInShop } from "@app/testing/showInShop";
import {
  getFormFieldsWithTaxNumbers,
  getSchemaWithTaxNumbersValidation,
  taxNumberFormDataTransformations,
} from "@app/utils/formutils";
import { setupValidators } from "@app/validation";
import type { FieldValues } from "@core/forms/fieldState";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { expect, it, vi } from "vitest";
import { CompanyFormFields } from "./CompanyFormFields";
import { createForm } from "./createForm";

const names = ["company", "deliverycompany"] as const;

/**
 * Both blocks share one form and its fields; the prefix alone decides which of them a block draws.
 */
const AddressForm = createForm({
  fields: (config) => getFormFieldsWithTaxNumbers(config, names),
  validationSchema: (config) => getSchemaWithTaxNumbersValidation(config, {}, names),
  formDataTransformations: taxNumberFormDataTransformations,
})((form) => (
  <form onSubmit={form.onSubmit}>
    <CompanyFormFields {...form} />
    <hr />
    <CompanyFormFields {...form} prefix="delivery" />
  </form>
));

function openAddress(countryCode: string, initialFormData: FieldValues = {}, isSndr = false) {
  const config = { ...testConfig({ countryCode }), isSndr };
  // The validators get the same config as the form and are set up before it is drawn.
  setupValidators(config);
  const onSubmit = vi.fn();
  const { page } = showInShop(
    <AddressForm formName="address" initialFormData={initialFormData} onSubmit={onSubmit} />,
    { config },
  );
  const input = (name: string) => page.querySelector<HTMLInputElement>(`input[name=${name}]`);
  return {
    input,
    onSubmit,
    // The names come in document order, so the tests check the order of the fields too.
    shownFields: () => Array.from(page.querySelectorAll("input"), ({ name }) => name),
    tick: () => update(() => input("companyFields")?.click()),
    // React listens for events at its root, so the event has to bubble; being cancelable lets a
    // handler stop the browser's own submit.
    submit: () =>
      update(
        () =>
          void page
            .querySelector("form")
            ?.dispatchEvent(new Event("submit", { cancelable: true, bubbles: true })),
      ),
  };
}

it.each([
  ["at", ["companyFields", "company", "taxNumber", "deliverycompany"]],
  ["cz", ["companyFields", "company", "taxNumber", "secondaryTaxNumber", "deliverycompany"]],
  [
    "sk",
    ["companyFields", "company", "taxNumber", "secondaryTaxNumber", "tertiaryTaxNumber", "deliverycompany"],
  ],
])("opens the company fields of %s", (country, fields) => {
  const { shownFields, tick } = openAddress(country);
  // Until the box is ticked only the box itself and the delivery company are there.
  expect(shownFields()).toEqual(["companyFields", "deliverycompany"]);
  tick();
  expect(shownFields()).toEqual(fields);
});

// There is no checkbox here, as there is nothing to open.
it("always shows the company fields in Hungary", () => {
  expect(openAddress("hu").shownFields()).toEqual(["company", "taxNumber", "deliverycompany"]);
});

it("asks a company for its tax number, and nobody for a hidden one", () => {
  const { input, onSubmit, submit, tick } = openAddress("at");
  tick();
  fill(input("company"), "Holz GmbH");
  expect(input("taxNumber")?.getAttribute("aria-required")).toBe("true");
  submit();
  expect(onSubmit).not.toHaveBeenCalled();

  // Closing the block lifts the demand for a tax number, and the company is sent as an empty
  // string although a name was typed.
  tick();
  submit();
  expect(onSubmit).toHaveBeenLastCalledWith({ company: "", deliverycompany: "" });

  // Opening it again brings the typed name back. The tax number is sent not under its field name
  // but as an entry of type UID in salesTaxNumbers.
  tick();
  fill(input("taxNumber"), "ATU1");
  submit();
  expect(onSubmit).toHaveBeenLastCalledWith({
    company: "Holz GmbH",
    deliverycompany: "",
    salesTaxNumbers: [{ type: "UID", number: "ATU1" }],
  });
});

// The last value is the expected aria-required, where null means that the attribute is missing.
it.each([
  [true, "sk", "true"],
  [false, "sk", null],
  [true, "cz", null],
])("marks the second tax number where it is demanded (Sandrik: %s, %s)", (isSndr, country, mark) => {
  const { input, onSubmit, submit, tick } = openAddress(country, {}, isSndr);
  tick();
  fill(input("company"), "Holz GmbH");
  fill(input("taxNumber"), "12345678");
  submit();
  expect(input("secondaryTaxNumber")?.getAttribute("aria-required")).toBe(mark);
  // The second number is left empty, so the submit is held back where it is demanded and goes
  // through once elsewhere.
  expect(onSubmit.mock.calls.length).toBe(mark ? 0 : 1);
});

// The stored data has no companyFields, yet the box must start ticked because there is a company.
// Submitting it unchanged works without a tax number; with another name the number is demanded, so
// only the first submit arrives.
it("shows and saves a stored company that has no tax number, but no other one", () => {
  const { input, submit, onSubmit } = openAddress("at", { company: "Holz GmbH", salesTaxNumbers: [] });
  expect(input("companyFields")?.checked).toBe(true);
  expect(input("company")?.value).toBe("Holz GmbH");
  submit();
  fill(input("company"), "Stein AG");
  submit();
  expect(onSubmit.mock.calls).toMatchObject([[{ company: "Holz GmbH" }]]);
});
