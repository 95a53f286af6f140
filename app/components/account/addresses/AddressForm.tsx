/*
 * Edits one address, with fields that depend on brand and country. A single layout function
 * decides both what the view shows and what the schema checks, while the form's field list is
 * wider than the layout. Values of hidden fields therefore travel through the form and are sent
 * back without being checked. The host provides the starting data, the error and the submit
 * handler, and may lock the form.
 */
import Message from "@app/components/common/Message";
import { AddressFields } from "@app/forms/address/AddressFields";
import { type AddressLayout, addressSchema } from "@app/forms/address/addressLayout";
import { postalFields, postalRows } from "@app/forms/address/postalAddress";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import {
  type CompanyField,
  getFormFieldsWithTaxNumbers,
  taxNumberFormDataTransformations,
} from "@app/utils/formutils";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import { SubmitButton } from "../SubmitButton";

interface AddressFormProps {
  /**
   * Shown unless the host turns it off; the two default choices remain fields of the form either
   * way.
   */
  showDefaultAddress?: boolean;
  /** Message code. */
  submitButtonText?: string;
  /** Message code of why the address can only be read. */
  lockedBy?: string;
}

const formFields = [
  ...postalFields,
  "tarifcardNr",
  "defaultPaymentAddress",
  "defaultShippingAddress",
] as const;

/**
 * The company fields are added to the type here because their names join the list only later,
 * depending on the configuration.
 */
type FieldName = (typeof formFields)[number] | CompanyField;

/**
 * A row is false where the brand does not show it. View and schema must both call this: if they
 * differed, a customer could be stopped by a field that is not on the page.
 */
const layoutOf = (config: Config): AddressLayout => [
  ...postalRows(config),
  config.isVok && "phone1",
  config.isVok && "phone2",
  config.isVok && "tarifcardNr",
  config.isVok && "email",
];

function AddressFormView({
  showDefaultAddress = true,
  submitButtonText = "form.button.save",
  lockedBy,
  disabled,
  onSubmit,
  ...form
}: AddressFormProps & FormViewProps<FieldName>) {
  const { config } = useAppContext();
  // The disabled fieldset switches off all inputs inside it at once. The button lies outside and
  // is only styled as disabled, so it can still be pressed; ignoring that press is up to the form.
  return (
    <form className="contentbox" data-tracking-scope="AddressForm" noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <fieldset disabled={Boolean(lockedBy)}>
        <AddressFields layout={layoutOf(config)} {...form} />
        {showDefaultAddress &&
          (["defaultPaymentAddress", "defaultShippingAddress"] as const).map((name) => (
            <LocalizableField
              key={name}
              type="checkbox"
              label={`form.label.${name}`}
              labelPosition="inline"
              field={form.fields[name]}
            />
          ))}
      </fieldset>
      <SubmitButton
        text={submitButtonText}
        className={config.isPllr ? "btn--secondary" : undefined}
        dataTrackingScope="submit"
        looksDisabled={disabled}
        reason={lockedBy}
      />
    </form>
  );
}

/** One address of the address book, new or stored. */
export const AddressForm = createForm<FieldName>({
  // Works from the full list and not from the layout. If it followed the layout, a stored phone2
  // would be missing from the values of a brand that hides it.
  fields: (config) => getFormFieldsWithTaxNumbers(config, formFields),
  validationSchema: (config) => addressSchema(config, layoutOf(config)),
  formDataTransformations: taxNumberFormDataTransformations,
})(AddressFormView);
