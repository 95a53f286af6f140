/*
 * Asks for the e-mail address to which the mail for a reset is sent. The field and its rule come
 * from a shared description, and the view adds the texts around them.
 */
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import { emailFormDescription } from "../emailFormDescription";
import { SubmitButton } from "../SubmitButton";

/** Message codes, where they are not the account's. */
interface ForgotPasswordTexts {
  label?: string;
  infoText?: string;
  submitButtonText?: string;
}

/**
 * Each text can be replaced alone. One that is left out or undefined falls back to the account's
 * code, whereas an empty string would be kept.
 */
function ForgotPasswordFormView({
  fields,
  onSubmit,
  label = "account.passwordforgot.email.label",
  infoText = "account.passwordforgot.info.text",
  submitButtonText = "account.passwordforgot.resetbutton.text",
}: ForgotPasswordTexts & FormViewProps<"email">) {
  return (
    // The method keeps the e-mail address out of the page's address while no script runs yet.
    <form method="dialog" noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <LocalizableField type="email" label={label} required field={fields.email} />
      <Message tagName="div" code={infoText} className="margin--bottom--small" />
      <div className="contentbox--noborder contentbox--button">
        <SubmitButton text={submitButtonText} />
      </div>
    </form>
  );
}

/**
 * The description is shared, so a change to its rule for the address also reaches the other forms
 * built from it.
 */
export const ForgotPasswordForm = createForm(emailFormDescription)(ForgotPasswordFormView);
