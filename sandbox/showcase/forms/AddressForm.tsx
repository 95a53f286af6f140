/*
 * Builds a complete address form with `createForm` and prints what it submits below it. The list
 * of names feeds both the field definitions and the validation, and the shop's config decides what
 * the tax number helpers make of them. `AddressFormView` only draws the fields it is given; the
 * values come back to `AddressForm` through `onSubmit`.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { CompanyFormFields } from "@app/forms/CompanyFormFields";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { FieldGroup } from "@app/forms/FieldGroup";
import { LocalizableField } from "@app/forms/LocalizableField";
import {
  type CompanyField,
  getFormFieldsWithTaxNumbers,
  getSchemaWithTaxNumbersValidation,
  taxNumberFormDataTransformations,
} from "@app/utils/formutils";
import type { FieldValues } from "@core/forms/fieldState";
import valdra from "@valdra/valdra";
import { useState } from "react";

/**
 * `as const` keeps the literal names, from which `AddressField` is derived: a name added here is
 * at once a valid key of `fields` in the view, but it still needs an input there.
 */
const names = [
  "gender",
  "title",
  "firstname",
  "lastname",
  "company",
  "street",
  "streetNumber",
  "postalcode",
  "town",
  "country",
  "phone1",
] as const;

type AddressField = (typeof names)[number] | CompanyField;

/** An address with the fields that a company fills in this country, and what the form hands on. */
export function AddressForm() {
  // Undefined until the first successful hand-over, so no output is drawn before it.
  // `JSON.stringify` leaves out keys whose value is undefined, so such a field is missing from the
  // output, not shown as empty.
  const [sent, setSent] = useState<FieldValues>();
  return (
    <>
      <Form formName="showcaseAddress" onSubmit={setSent} />
      {sent && (
        <output>
          <pre>{JSON.stringify(sent, null, 2)}</pre>
        </output>
      )}
    </>
  );
}

/**
 * What the view doesn't use itself is collected in `form` and passed on whole to
 * `CompanyFormFields`, which draws the company's part of the address.
 */
function AddressFormView({ fields, onSubmit, ...form }: FormViewProps<AddressField>) {
  return (
    <form className="contentbox" onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <LocalizableField type="radio" label="form.label.genders" required field={fields.gender} />
      <LocalizableField type="select" label="form.label.titles" field={fields.title} />
      <LocalizableField type="text" label="form.label.firstName" required field={fields.firstname} />
      <LocalizableField type="text" label="form.label.lastName" required field={fields.lastname} />
      <CompanyFormFields fields={fields} {...form} />
      <FieldGroup>
        <LocalizableField type="text" label="form.label.street" required field={fields.street} />
        <LocalizableField type="text" label="form.label.streetNumber" required field={fields.streetNumber} />
      </FieldGroup>
      <FieldGroup>
        <LocalizableField type="tel" label="form.label.postalCode" required field={fields.postalcode} />
        <LocalizableField type="text" label="form.label.town" required field={fields.town} />
      </FieldGroup>
      <LocalizableField type="select" label="form.label.countries" required field={fields.country} />
      <LocalizableField type="tel" label="form.label.phone" field={fields.phone1} />
      <Button
        className="btn btn--action btn--full"
        text="form.button.save"
        useATag={false}
        onClick={onSubmit}
      />
    </form>
  );
}

/**
 * This constant is set after `AddressForm` is declared, which works because the component reads it
 * only when it renders.
 */
const Form = createForm<AddressField>({
  fields: (config) => getFormFieldsWithTaxNumbers(config, names),
  // The rules and the `required` marks in the view are written separately and have to agree: the
  // eight fields here are the ones marked there. Title and phone have neither, so they may stay
  // empty.
  validationSchema: (config) =>
    getSchemaWithTaxNumbersValidation(
      config,
      {
        gender: valdra.string().required(),
        firstname: valdra.string().required(),
        lastname: valdra.string().required(),
        street: valdra.string().required(),
        streetNumber: valdra.string().required(),
        postalcode: valdra.string().required().postalcode(),
        town: valdra.string().required(),
        country: valdra.string().required(),
      },
      names,
    ),
  formDataTransformations: taxNumberFormDataTransformations,
})(AddressFormView);
