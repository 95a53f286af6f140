/*
 * Asks for a new e-mail address in a single required field. The view only draws; createForm takes
 * the form's description first and the view second, and supplies the field and the submit handler.
 */
import Message from "@app/components/common/Message";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { LocalizableField } from "@app/forms/LocalizableField";
import { emailFormDescription } from "./emailFormDescription";
import { SubmitButton } from "./SubmitButton";

function ChangeEmailFormView({ fields, onSubmit }: FormViewProps<"email">) {
  // With noValidate the browser's own check does not hold back the submit event, so even an empty
  // required field reaches onSubmit.
  return (
    <form noValidate onSubmit={onSubmit}>
      <Message code="form.requiredField" className="required-field" />
      <LocalizableField type="email" label="form.label.newEmail" required field={fields.email} />
      <SubmitButton text="account.emailandpassword.emailchangebutton.text" />
    </form>
  );
}

export const ChangeEmailForm = createForm(emailFormDescription)(ChangeEmailFormView);
