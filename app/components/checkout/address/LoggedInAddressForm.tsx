/*
 * Asks a logged-in customer for a comment and, only when it is missing, for a phone number.
 * `createForm` joins the field names and the validation to the view, which gets back the field
 * states and a submit handler. The view also hands its fields to `useKeptValues`, so that typed
 * text outlives the form.
 */
import Message from "@app/components/common/Message";
import { addressFieldTable } from "@app/forms/address/addressFieldTable";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import valdra from "@valdra/valdra";
import { CommentBox } from "./CommentBox";
import { NextStepButton } from "./NextStepButton";
import { useKeptValues } from "./useKeptValues";

/** The last is never drawn: it tells the phone's rule whether the number is asked for. */
const formFields = ["comment", "phoneNumber", "missingPhoneNumber"] as const;

type FieldName = (typeof formFields)[number];

function LoggedInAddressFormView({ formName, fields, onSubmit }: FormViewProps<FieldName>) {
  useKeptValues({ formName, fields });
  // The rule is split off so that it doesn't reach the field as a prop; the number is checked by
  // the schema below instead.
  const { rule: _rule, ...phone } = addressFieldTable.phone1;
  return (
    <form noValidate onSubmit={onSubmit}>
      {Boolean(fields.missingPhoneNumber.value) && (
        <div className="contentbox">
          <Message code="form.requiredField" className="required-field" />
          <LocalizableField {...phone} autoComplete="tel" field={fields.phoneNumber} />
        </div>
      )}
      <CommentBox field={fields.comment} />
      <NextStepButton onClick={onSubmit} />
    </form>
  );
}

export const LoggedInAddressForm = createForm<FieldName>({
  fields: formFields,
  // The phone field is drawn only while `missingPhoneNumber` is truthy, so an error raised at any
  // other time would concern a field the customer can't see.
  validationSchema: () => ({ phoneNumber: valdra.custom().missingPhoneNumber() }),
})(LoggedInAddressFormView);
