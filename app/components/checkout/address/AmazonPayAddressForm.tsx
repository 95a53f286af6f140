/*
 * Asks for the details that are needed beside the wallet's own address, and on request for a
 * separate billing address. The view watches the box for the second address and swaps the
 * validation rules when it changes, so that the checked fields follow the shown ones. Both the
 * visible fields and their rules come from the same layout function.
 */
import Message from "@app/components/common/Message";
import { AddressFields } from "@app/forms/address/AddressFields";
import { type AddressLayout, addressSchema } from "@app/forms/address/addressLayout";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import {
  type CompanyField,
  getFormFieldsWithTaxNumbers,
  taxNumberFormDataTransformations,
} from "@app/utils/formutils";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import { useLayoutEffect } from "react";
import { Address, addressRules, deliveryFields } from "./Address";
import { NextStepButton } from "./NextStepButton";

const formPaymentFields = ["gender", "floor", "lift", "tarifcardNr", "company", "deliveryDifferent"] as const;

/** Here the second address, under the names that begin with "delivery", is that of the bill. */
const amazonPayFormFields = [...formPaymentFields, ...deliveryFields] as const;

type FieldName = (typeof amazonPayFormFields)[number] | CompanyField;

/**
 * The company row depends on the configuration; the others are there in every shop.
 */
const layoutOf = (config: Config): AddressLayout => [
  "gender",
  ["floor", "lift"],
  { name: "tarifcardNr", label: "form.label.tarifoNumber" },
  config.supports("amazonpayPayAsCompany") && "company",
];

/**
 * Spreading false adds nothing, so without a second address the rules are those of the layout
 * above. With one, its fields are added under the "delivery" prefix, and its phone number is
 * required.
 */
const validationSchema = (config: Config, hasPaymentAddress = false) => ({
  ...addressSchema(config, layoutOf(config)),
  ...(hasPaymentAddress && addressRules(config, "delivery", true)),
});

function AmazonPayAddressFormView({ disabled, onSubmit, ...form }: FormViewProps<FieldName>) {
  const { fields, changeValidationSchema } = form;
  const { config } = useAppContext();
  const allowsPaymentAddress = config.supports("amazonpayDeliveryDifferentAddress");
  // Both conditions must hold. A ticked value that came with the prefilled data has no effect in a
  // shop that does not offer the second address.
  const hasPaymentAddress = allowsPaymentAddress && Boolean(fields.deliveryDifferent.value);

  // A layout effect runs before the browser paints, so the customer does not see the second
  // address appear or vanish while the old rules still stand.
  useLayoutEffect(
    () => changeValidationSchema(validationSchema(config, hasPaymentAddress)),
    [changeValidationSchema, config, hasPaymentAddress],
  );

  return (
    <form data-tracking-scope="AmazonPayAddressForm" noValidate onSubmit={onSubmit}>
      <AmazonPayAddressFields {...form} />
      {allowsPaymentAddress && (
        <div className="contentbox checkout-address__toggle">
          <LocalizableField
            type="checkbox"
            label="form.label.paymentAddressDifferent"
            labelPosition="inline"
            field={fields.deliveryDifferent}
          />
        </div>
      )}
      {hasPaymentAddress && <Address {...form} prefix="delivery" classes="contentbox" />}
      <NextStepButton disabled={disabled} />
    </form>
  );
}

function AmazonPayAddressFields(form: Omit<FormViewProps<FieldName>, "onSubmit">) {
  const { config } = useAppContext();
  return (
    <div className="contentbox">
      <Message code="form.requiredField" className="required-field" />
      <AddressFields {...form} layout={layoutOf(config)} />
    </div>
  );
}

/** What the wallet's address book does not tell. */
export const AmazonPayAddressForm = createForm<FieldName>({
  // The names of the second address are listed from the start, whether or not its box is ticked.
  fields: (config) => getFormFieldsWithTaxNumbers(config, amazonPayFormFields),
  validationSchema,
  formDataTransformations: taxNumberFormDataTransformations,
})(AmazonPayAddressFormView);
