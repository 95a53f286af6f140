import { SubmitButton } from "@app/components/account/SubmitButton";
import Message from "@app/components/common/Message";
import { AddressFields } from "@app/forms/address/AddressFields";
import { type AddressLayout, type AddressRow, addressSchema } from "@app/forms/address/addressLayout";
import type { FormViewProps } from "@app/forms/createForm";
import { TermsField } from "@app/forms/TermsField";
import { useAppContext } from "@core/react/AppContext";
import valdra from "@valdra/valdra";

interface HolderFormProps extends FormViewProps {
  layout: AddressLayout;
  /** Message codes. A form with a terms label ends in a box that must be ticked. */
  termsLabel?: string;
  submitButtonText: string;
  trackingScopes?: { form: string; button: string };
}

/** The fields that every form about a card's holder has. */
export const holderFields = [
  "gender",
  "title",
  "firstname",
  "lastname",
  "dateOfBirth",
  "street",
  "postalcode",
  "town",
  "country",
  "phone",
  "userid",
];

/** How every form about a card's holder begins. */
export const personRows: AddressRow[] = ["gender", "title", "firstname", "lastname", "dateOfBirth"];

/** Marked as required but never checked: a holder who chooses none lives in the shop's country. */
export const optionalCountry: AddressRow = { name: "country", rule: undefined };

/** Draws a form about a card's holder, and checks exactly the fields that it draws. */
export function HolderForm({
  layout,
  termsLabel,
  submitButtonText,
  trackingScopes,
  onSubmit,
  ...form
}: HolderFormProps) {
  const { config } = useAppContext();
  const { acceptedAgb } = form.fields;
  form.changeValidationSchema({
    ...addressSchema(config, layout),
    ...(termsLabel && { acceptedAgb: valdra.custom().agbChecked().required() }),
  });
  return (
    <form className="contentbox" data-tracking-scope={trackingScopes?.form} noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <AddressFields layout={layout} {...form} />
      {termsLabel && acceptedAgb && <TermsField label={termsLabel} field={acceptedAgb} />}
      <SubmitButton text={submitButtonText} dataTrackingScope={trackingScopes?.button} />
    </form>
  );
}
