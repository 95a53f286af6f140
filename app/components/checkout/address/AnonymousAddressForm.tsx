/*
 * Draws a guest's address, an optional second one for the delivery, and a comment. The box for the
 * second address decides both whether its fields are shown and whether they are checked, and an
 * effect keeps the rules in step with it. The required phone number of the first address is
 * decided by the caller.
 */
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
import { Address, addressRules, deliveryFields, paymentFields } from "./Address";
import { CommentBox } from "./CommentBox";
import { NextStepButton } from "./NextStepButton";
import { useKeptValues } from "./useKeptValues";

/**
 * "deliveryAddress" is the box that opens the second address, not one of its fields; those keep
 * the small letter of the plain name, as in "deliverytown".
 */
const additionalFields = ["deliveryAddress", "comment"] as const;
const allFields = [...paymentFields, ...deliveryFields, ...additionalFields] as const;

type FieldName = (typeof allFields)[number] | CompanyField;

/** Whoever takes the delivery must be reachable by phone. */
const validationSchema = (config: Config, hasDeliveryAddress = false, isPhoneRequired = false) => ({
  ...addressRules(config, "", isPhoneRequired),
  ...(hasDeliveryAddress && addressRules(config, "delivery", true)),
});

function AnonymousAddressFormView({
  isPhoneRequired = false,
  onSubmit,
  ...form
}: { isPhoneRequired?: boolean } & FormViewProps<FieldName>) {
  const { fields, changeValidationSchema } = form;
  const { config } = useAppContext();
  // An untouched box may have no value yet, which counts as unticked.
  const hasDeliveryAddress = Boolean(fields.deliveryAddress.value);
  useKeptValues(form);

  // Once the box is unticked the rules of the second address are dropped. Otherwise a wrong
  // "deliveryphone2" that is no longer visible would still block the submit. The phone flag is a
  // dependency too, since it can change when new checkout content arrives.
  useLayoutEffect(
    () => changeValidationSchema(validationSchema(config, hasDeliveryAddress, isPhoneRequired)),
    [changeValidationSchema, config, hasDeliveryAddress, isPhoneRequired],
  );

  return (
    <form data-tracking-scope="AnonymousAddressForm" noValidate onSubmit={onSubmit}>
      <Address {...form} prefix="" classes="contentbox" isPhoneRequired={isPhoneRequired} />
      <div className="contentbox checkout-address__toggle">
        <LocalizableField
          type="checkbox"
          label="form.label.deliveryAddress"
          labelPosition="inline"
          field={fields.deliveryAddress}
        />
      </div>
      {hasDeliveryAddress && (
        <Address {...form} prefix="delivery" classes="contentbox" isPhoneRequired={isPhoneRequired} />
      )}
      <CommentBox field={fields.comment} />
      <NextStepButton onClick={onSubmit} />
    </form>
  );
}

export const AnonymousAddressForm = createForm<FieldName>({
  // Names from both addresses are given here at once, so ticking the box only has to show fields
  // that the form already knows.
  fields: (config) => getFormFieldsWithTaxNumbers(config, allFields),
  validationSchema,
  formDataTransformations: taxNumberFormDataTransformations,
})(AnonymousAddressFormView);
